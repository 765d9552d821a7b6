import { en } from './en';
import { ru } from './ru';

function flatten(node: object, path = ''): [string, string][] {
  return Object.entries(node).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key} / `),
  );
}

const english = new Map(flatten(en));
const russian = new Map(flatten(ru));

test('every text is there in both languages, save for three that stand in English only', () => {
  expect([...english.keys()].filter((key) => !russian.has(key))).toEqual([
    'PORTFOLIO_MANUAL / TAB_PORTFOLIO / other_assets_$count1',
    'LAUNCHPOOLS / LIST_TAB_PAST / LIST_ITEM / x_score',
    'ONBOARDING_SETTINGS / skip',
  ]);
  expect([...russian.keys()].filter((key) => !english.has(key))).toEqual([]);
});

/** What the screens rely on: the values put in, the line breaks, and the spaces at the start and the end. */
const frame = (text: string) => ({
  values: (text.match(/{{ ?\w+ ?}}/g) ?? []).sort(),
  lines: text.split('\n').length,
  edges: [/^\s/.test(text), /\s$/.test(text)],
});

test('a translation takes the same values and keeps line breaks and outer blanks', () => {
  const translated = [...russian.keys()];
  expect(translated.map((key) => ({ key, ...frame(russian.get(key) ?? '') }))).toEqual(
    translated.map((key) => ({ key, ...frame(english.get(key) ?? '') })),
  );
});
