import i18next, { use as extend, type BackendModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import type { LocaleEntry } from '@/core/records';
import { recordError } from '@/platform/crashReports';
import { en } from './texts/en';

const NAMESPACE = 'translation';

let isReplaced = false;

const missing = new Set<string>();

/** The key then stands in for its text, which nobody can read: each of them is an error, once a run. */
function recordMissingText(key: string) {
  if (!missing.has(key)) {
    missing.add(key);
    recordError(new Error(`Missing text: ${key}`)).catch(() => {});
  }
  return key;
}

/** English is always at hand; any other shipped language is loaded when somebody chooses it. */
const shippedTexts: BackendModule = {
  type: 'backend',
  init() {},
  read(language, _namespace, done) {
    if (language !== 'ru' || isReplaced) return done(null, {});
    import('./texts/ru').then(
      // The service's texts may have arrived meanwhile: they win.
      ({ ru }) => done(null, isReplaced ? {} : ru),
      (error: Error) => done(error, true),
    );
  },
};

extend(shippedTexts)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { [NAMESPACE]: en } },
    partialBundledLanguages: true,
    initAsync: false,
    showSupportNotice: false,
    // Keys hold colons and points of their own; only points lead deeper into the tree.
    nsSeparator: false,
    interpolation: { escapeValue: false },
    missingInterpolationHandler: () => '',
    parseMissingKeyHandler: recordMissingText,
    returnedObjectHandler: recordMissingText,
    react: { useSuspense: false, bindI18nStore: 'added removed' },
  });

/**
 * Takes the texts of the list in place of the shipped ones, for the rest of the run.
 * Without English among them, the shipped English stays as the fallback.
 */
export function reInitI18n(list: LocaleEntry[]) {
  if (!list.length) return;
  const trees = new Map(list.map(({ key, data }) => [key.slice(0, 2), data]));

  isReplaced = true;
  for (const language of Object.keys(i18next.store.data)) {
    // Each change draws all texts of the app anew.
    if (isInUse(language, trees.get(language))) trees.delete(language);
    else if (language !== 'en' || trees.has('en')) i18next.removeResourceBundle(language, NAMESPACE);
  }
  trees.forEach((tree, language) => {
    const isShown = language === i18next.language || language === 'en';
    if (isShown) i18next.addResourceBundle(language, NAMESPACE, tree);
    else i18next.store.data[language] = { [NAMESPACE]: tree };
  });
}

const isInUse = (language: string, tree: LocaleEntry['data'] | undefined) =>
  tree !== undefined &&
  JSON.stringify(tree) === JSON.stringify(i18next.getResourceBundle(language, NAMESPACE));
