import { waitFor } from '@testing-library/react-native';
import i18next, { init as initTexts } from 'i18next';

import { config, CONFIG_BASE_URL } from '@/api';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { AsyncStorageKeys } from '@/core/enums';
import { actionSetAdBanners, store } from '@/core/store';
import { openUrl } from '@/platform/links';
import { requestReview } from '@/platform/review';
import { shareAddress } from '@/platform/share';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { MainController } from './MainController';
import { startLocalService } from './testing/localService';

jest.mock('@/platform/links');
jest.mock('@/platform/review');
jest.mock('@/platform/share');
jest.mock('@/core/analytics', () => ({
  ...jest.requireActual('@/core/analytics'),
  analyticsLogEvent: jest.fn(),
}));

let service: Awaited<ReturnType<typeof startLocalService>>;
let main: MainController;

beforeAll(async () => {
  await initTexts({ lng: 'en', showSupportNotice: false });
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  await storage.multiRemove(await storage.getAllKeys());
  main = new Container().get(MainController);
});

test('a regular user is asked for a rating once', async () => {
  const { SESSION_COUNT, IS_USER_RATED_APP } = AsyncStorageKeys;
  for (let run = 1; run <= 9; run++) {
    await main.checkAppRate();
    expect(await storage.getItem(SESSION_COUNT)).toBe(String(run));
    expect(requestReview).toHaveBeenCalledTimes(run < 7 ? 0 : 1);
  }
  expect(await storage.getItem(IS_USER_RATED_APP)).toBe('true');
});

test('the crypto display currency takes its own price from the market', () => {
  main.setCryptoCurrency({ symbol: 'ETH' });
  const coin = (symbol: string, price: number) => ({ key: symbol, name: symbol, symbol, rank: 1, price });
  main.initCryptoCurrencyPrice([coin('BTC', 60_000), coin('ETH', 3000), coin('SOL', 150)]);
  expect(store.getState().app.currencies.crypto).toEqual({ symbol: 'ETH', price: 3000 });
});

test('banners change only with a list of them', async () => {
  const banners = [{ bannerType: 'header app' as const, buttonText: 'Earn' }];
  store.dispatch(actionSetAdBanners(banners));
  for (const [status, body] of [
    [500, {}],
    [200, { message: 'soon' }],
  ] as const) {
    service.answer('GET v0/banners', status, body);
    await main.updateAdBanners();
    expect(store.getState().app.banners).toEqual(banners);
  }
  service.answer('GET v0/banners', 200, []);
  await main.updateAdBanners();
  expect(store.getState().app.banners).toEqual([]);
});

test('pages of the web site open in the language and on the site of the app', async () => {
  const { prod, test: testSite } = OVALIX_SITE_LINKS.site;
  jest.mocked(openUrl).mockRejectedValue(new Error('No browser'));

  main.setLanguage('ru');
  main.openOvalixSite({ slug: 'privacy-policy/', screen: 'ABOUT' });
  expect(openUrl).toHaveBeenLastCalledWith(`${prod}ru/privacy-policy/?isHiddenAppBanner=true`);
  expect(analyticsLogEvent).toHaveBeenCalledWith(EnumAnalyticsEventType.APP_OPEN_LINK, [
    'privacy-policy/',
    'ovalix',
    'browser',
    'ABOUT',
  ]);

  main.setLanguage('en');
  const { baseURL } = config;
  main.setBaseURLtoTest();
  expect(config.baseURL).toBe(CONFIG_BASE_URL.test);
  await main.shareOvalixSite({ slug: 'price/bitcoin', screen: 'COIN' });
  expect(shareAddress).toHaveBeenCalledWith(`${testSite}price/bitcoin`);
  main.setBaseURLtoProd();
  config.baseURL = baseURL;
});

test('analytics hear where a link leads, and nothing of its query', async () => {
  main.openSite({ url: 'https://ovalix.app/in?code=secret', screen: 'SIGN_IN' });
  main.openSite({ url: ' https://secret@gifts.ovalix.app/redeem/secret', isSecret: true, screen: 'REWARD' });
  main.openSite({ url: 'Your code: https://ovalix.app/secret', isSecret: true, screen: 'REWARD' });
  await main.share({ url: 'https://ovalix.app/share#token=secret', screen: 'COIN' });
  await waitFor(() => expect(analyticsLogEvent).toHaveBeenCalledTimes(3));
  expect(jest.mocked(analyticsLogEvent).mock.calls.map(([, args]) => args?.[0])).toEqual([
    'https://ovalix.app/in',
    'gifts.ovalix.app',
    'https://ovalix.app/share',
  ]);
});

test('a new language reaches the store at once and the texts right after', async () => {
  main.setLanguage('ru');
  expect([store.getState().app.language, i18next.language]).toEqual(['ru', 'en']);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(i18next.language).toBe('ru');
  main.setLanguage('en');
});
