import { showAlert } from '@/platform/alert';
import { logEvent, logScreenView } from '@/platform/analytics';

import { ANALYTICS_LOG_EVENT_ALERT, analyticsLogEvent, analyticsLogScreen } from './analytics';
import type { AnalyticsArguments } from './eventTemplate';
import { EnumAnalyticsEventType as Type } from './eventTypes';

jest.mock('@/platform/alert');
jest.mock('@/platform/analytics');

beforeEach(() => jest.clearAllMocks());
afterEach(() => {
  ANALYTICS_LOG_EVENT_ALERT.current = false;
});

const cases: [Type, AnalyticsArguments | undefined, string, object][] = [
  [Type.TAB_CLICK_WATCHLIST, undefined, 'Clicked_main_menu', { app_element: 'Navigation Menu: Watchli' }],
  [
    Type.STORIES_OPEN,
    ['DeFi', -1],
    'Clicked_stories',
    { app_element: 'stories', entity_label: 'DeFi', app_type: -1 },
  ],
  [
    Type.SIGN_IN_EMAIL_SUCCESS,
    ['12345678901234567890'],
    'Input_user_email',
    { registration_authorization: 'input', entity_label: 'User ID: 123456789012345' },
  ],
  [
    Type.FUNDING_ROUNDS_FILTER_SUBSCREEN_APPLY,
    ['date', ''],
    'Apply_subfilter',
    { app_element: 'funding', entity_label: 'date' },
  ],
  [
    Type.COIN_DETAIL_OVERVIEW_MARKET_DATA_SEE_ALL_CLICK,
    undefined,
    'Click_SeeAll',
    { app_element: 'coins_Overview' },
  ],
  [Type.TAB_COINS_FILTER_PERIOD_SELECT, ['1Y'], 'Select_Period_1Y', { app_element: 'coins' }],
  [
    Type.IDO_CLICK_OPEN_COIN,
    ['a-coin-key-of-thirty-two-letters'],
    'Click_a-coin-key-of-thir',
    { app_element: 'IDO' },
  ],
  [
    Type.WATCHLIST_REMOVE_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_SUCCESS,
    ['bitcoin'],
    'DellSelect_from_watchlist',
    { app_element: 'watchlist', entity_label: 'bitcoin' },
  ],
];

test.each(cases)('%j with %j is sent as %s', (type, args, name, params) => {
  analyticsLogEvent(type, args);
  expect(logEvent).toHaveBeenCalledWith(name, params);
});

test('a failing service never reaches the caller', async () => {
  jest.mocked(logEvent).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(logScreenView).mockRejectedValueOnce(new Error('offline'));
  expect(() => analyticsLogEvent(Type.TAB_CLICK_HOME)).not.toThrow();
  await expect(analyticsLogScreen('HOME', '')).resolves.toBeUndefined();
});

test('the developer switch shows what is sent', () => {
  ANALYTICS_LOG_EVENT_ALERT.current = true;
  analyticsLogEvent(Type.TAB_SUB_MENU, ['earn']);
  expect(showAlert).toHaveBeenCalledWith(
    'Clicked_submenu',
    '{"app_element":"navigation_menu","entity_label":"earn"}',
  );
  expect(logEvent).toHaveBeenCalled();

  jest.clearAllMocks();
  analyticsLogEvent(undefined);
  expect(showAlert).not.toHaveBeenCalled();
  expect(logEvent).not.toHaveBeenCalled();
});

test('a screen view carries the start of its parameters', async () => {
  await analyticsLogScreen('COIN', 'COINS', { coinKey: 'fifteen-letters' });
  expect(logScreenView).toHaveBeenCalledWith({
    screen_name: 'COIN',
    screen_class: 'COIN',
    previousRouteName: 'COINS',
    params: '{"coinKey":"fifteen-lett',
  });

  const endless: { self?: object } = {};
  endless.self = endless;
  await analyticsLogScreen('COIN', 'COINS', endless);
  expect(logScreenView).toHaveBeenCalledTimes(1);
});
