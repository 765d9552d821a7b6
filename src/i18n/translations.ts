import i18next, { use as extend, type BackendModule } from 'i18next';
import { initReactI18next } from 'react-i18next';

import type { LocaleEntry } from '@/core/records';
import { recordError } from '@/platform/crashReports';

import { fillIn } from './fillIn';
import { en } from './texts/en';

const NAMESPACE = 'translation';

type Tree = LocaleEntry['data'];

/** The service's own texts, by language. Each replaces the app's text with the same key. */
let served = new Map<string, Tree>();

const missing = new Set<string>();

/** Shows the key in place of the missing text, and reports it as an error, once a run. */
function recordMissingText(key: string) {
  if (!missing.has(key)) {
    missing.add(key);
    recordError(new Error(`Missing text: ${key}`)).catch(() => {});
  }
  return key;
}

/** English is always at hand; any other shipped language is loaded when somebody chooses it. */
async function readTexts(language: string): Promise<Tree> {
  const shipped = language === 'en' ? en : language === 'ru' ? (await import('./texts/ru')).ru : {};
  return fillIn(shipped, served.get(language));
}

const texts: BackendModule = {
  type: 'backend',
  init() {},
  read: (language, _namespace, done) =>
    void readTexts(language).then(
      (tree) => done(null, tree),
      (error: Error) => done(error, true),
    ),
};

extend(texts)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { [NAMESPACE]: en } },
    partialBundledLanguages: true,
    initAsync: false,
    showSupportNotice: false,
    // Some keys contain a colon; only points separate the levels of the tree.
    nsSeparator: false,
    interpolation: { escapeValue: false },
    missingInterpolationHandler: () => '',
    parseMissingKeyHandler: recordMissingText,
    returnedObjectHandler: recordMissingText,
    react: { useSuspense: false, bindI18nStore: 'added removed' },
  });

/** Uses the texts of the list until the app ends. Those that it lacks remain the app's own. */
export function reInitI18n(list: LocaleEntry[]) {
  if (!list.length) return;
  served = new Map(list.map(({ key, data }) => [key.slice(0, 2), data]));
  for (const language of Object.keys(i18next.store.data)) void renew(language, served);
}

async function renew(language: string, list: typeof served) {
  const tree = await readTexts(language).catch(() => undefined);
  // Each change draws all texts of the app anew.
  if (!tree || list !== served || isInUse(language, tree)) return;
  // The new texts must follow at once: otherwise no other language would be loaded from then on.
  i18next.removeResourceBundle(language, NAMESPACE);
  i18next.addResourceBundle(language, NAMESPACE, tree);
}

const isInUse = (language: string, tree: Tree) =>
  JSON.stringify(tree) === JSON.stringify(i18next.getResourceBundle(language, NAMESPACE));
