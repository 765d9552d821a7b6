import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { changeLanguage, t as translate } from 'i18next';
import type { PropsWithChildren } from 'react';

import { recordError } from '@/platform/crashReports';

import { reInitI18n } from './translations';
import { useLocale } from './useLocale';

jest.mock('@/platform/crashReports', () => ({ recordError: jest.fn(async () => {}) }));

beforeEach(() => changeLanguage('en'));

const textsOn = (name: string, params?: object) =>
  renderHook(() => useLocale(), {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationRouteContext value={{ key: name, name, params }}>{children}</NavigationRouteContext>
    ),
  }).result;

test('a screen reads the texts of its own route, or of the inner screen that its stack was opened on', () => {
  expect(textsOn('COIN_DETAIL__TAB_MARKETS').current.t('not_found')).toBe('Not Found');
  expect(textsOn('ONBOARDING_WELCOME').current.t('carousel.slide1.title')).toBe(
    'Ovalix – Analytics Ecosystem',
  );
  expect(textsOn('PORTFOLIO__MAIN').current.t('INTRO.start_tracking.title')).toMatch(/^Start Tracking/);
  expect(textsOn('SEARCH_STACK', { screen: 'SEARCH__MAIN' }).current.t('SEARCH_TYPE.ido-platform')).toBe(
    'Launchpads',
  );
  expect(
    textsOn('SETTINGS__MAIN_CURRENCY', { screen: 'SETTINGS__MAIN_CURRENCY_TAB_CRYPTO' }).current.t(
      'header.title',
    ),
  ).toBe('Main Currency');
  expect(textsOn('SEARCH_STACK', { screen: '' }).current.t('btn.clear')).toBe('SEARCH_STACK.btn.clear');
});

test('what parts of the kit say, a screen need not have words for', () => {
  const { t } = textsOn('FUNDS_LIST__MAIN').current;
  expect([t('header.reset'), t('PERIODS.7D')]).toEqual(['Reset', '7D']);
  expect(t('empty_result_$value', { text: 'moon' })).toMatch(/“moon”/);
  expect(textsOn('TOKEN_UNLOCK__FILTERS').current.t('header.reset')).toBe('Reset All');
});

test('a missing text is recorded as an error, once', () => {
  jest.mocked(recordError).mockClear();
  const { t } = textsOn('FUNDS_LIST__MAIN').current;
  expect([t('trending'), t('trending')]).toEqual(Array(2).fill('FUNDS_LIST.MAIN.trending'));
  expect(jest.mocked(recordError).mock.calls).toEqual([
    [new Error('Missing text: FUNDS_LIST.MAIN.trending')],
  ]);
});

test('a host can hand its own lookup down', () => {
  const t = () => 'of the host';
  expect(renderHook(() => useLocale({ t })).result.current.t).toBe(t);
});

test('a chosen language is loaded and shown; what it lacks is shown in English', async () => {
  const past = textsOn('LAUNCHPOOLS__LIST_TAB_PAST');
  const events = textsOn('COIN_DETAIL__TAB_VESTING');
  await act(() => changeLanguage('ru'));
  expect(past.current.t('LIST_ITEM.pools')).toBe('Пулы');
  expect(past.current.t('LIST_ITEM.x_score')).toBe('Rari Score');
  expect(events.current.t('UNLOCK_EVENTS.CARD.date_postfix_away')).toBe('');

  // The texts of the first choice arrive after the second one was made.
  await act(async () => {
    changeLanguage('ru');
    await changeLanguage('en');
  });
  expect(past.current.t('LIST_ITEM.pools')).toBe('Pools');
});

test("the texts of the service win over the app's own, joined at any of their points", async () => {
  const list = textsOn('A__LIST');
  const home = textsOn('HOME');
  const tree = (word: string) => ({
    A: { LIST: { x: word, 'x.y': `${word} {{name}} and {{ name }}`, 'z.': { q: '' } } },
  });
  await act(async () =>
    reInitI18n([
      { key: 'de', name: 'Deutsch', data: tree('der') },
      { key: 'en-US', name: 'English', data: tree('old') },
      { key: 'en-GB', name: 'English', data: tree('the') },
    ]),
  );
  const t = (key: string, values?: object) => translate(`A.LIST.${key}`, { ...values });
  expect(list.current.t('trending')).toBe('A.LIST.trending');
  expect(home.current.t('trending')).toBe('Trending');
  expect(t('x')).toBe('the');
  expect(t('x.y', { name: '<$& {{name}} $t(A.LIST.x)>' })).toBe(
    'the <$& {{name}} $t(A.LIST.x)> and <$& {{name}} $t(A.LIST.x)>',
  );
  expect(t('x.y')).toBe('the  and ');
  await act(() => changeLanguage('de'));
  expect(t('x')).toBe('der');
  await act(() => changeLanguage('ru'));
  expect(t('x')).toBe('the');

  // A newer list comes while somebody reads another language.
  await act(async () =>
    reInitI18n([
      { key: 'de', name: 'Deutsch', data: tree('das') },
      { key: 'en', name: 'English', data: tree('the') },
    ]),
  );
  await act(() => changeLanguage('de'));
  expect(t('x')).toBe('das');
});
