import { actionSetAppLanguage, initialFilter, store } from '@/core/store';

import { CoinDetailController } from './CoinDetailController';
import { CoinsController } from './CoinsController';
import { Container } from './container';
import { FundsController } from './FundsController';
import { GlobalSearchController } from './GlobalSearchController';
import { startLocalService } from './testing/localService';

let service: Awaited<ReturnType<typeof startLocalService>>;
let container: Container;
let coins: CoinsController;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(() => {
  container = new Container();
  coins = container.get(CoinsController);
  service.sent.length = 0;
});

test('the reference lists are loaded one by one, and one that fails stays as it was', async () => {
  service.answer('GET v0/coin-tags', 500, {});
  service.answer('GET v0/exchanges', 200, { message: 'soon' });
  await Promise.all([
    coins.getCoinTags(),
    coins.getCoinTokens(),
    coins.getFunds(),
    coins.getExchanges(),
    coins.getCoinsCategories(),
  ]);
  const { tags, exchanges, tokens, funds, categories } = store.getState().coins;
  expect([tags, exchanges]).toEqual([[], []]);
  expect([tokens, funds, categories].every((list) => list.length > 0)).toBe(true);
});

test('an answer that is no coin list or search index never reaches a screen', async () => {
  service.answer('GET v0/coins/compact-list', 200, { message: 'soon' });
  await expect(coins.getCompactCoinsList()).rejects.toThrow();
  service.answer('GET mobile/v1/search', 200, { message: 'soon' });
  await expect(container.get(GlobalSearchController).getGlobalSearchData()).rejects.toThrow();
});

test('a filter of the coin list holds for what the service sends', async () => {
  const filter = { ...initialFilter, marketCap: { from: 1e9, to: 1e11 } };
  const page = await coins.fetchCoinsList({
    mode: 'all',
    page: 1,
    count: 20,
    orderBy: 'marketCap',
    orderDirection: 'DESC',
    ...coins.getCoinsListFilters(filter),
  });
  const values = page.data.map(({ marketCap = 0 }) => marketCap);
  expect(values).toHaveLength(Math.min(20, page.meta.count));
  expect(values).toEqual([...values].sort((a, b) => b - a));
  expect(values.every((value) => value >= 1e9 && value <= 1e11)).toBe(true);
});

test('the language of the app replaces any other of a question', async () => {
  store.dispatch(actionSetAppLanguage('ru'));
  const [coin] = (await coins.fetchCoinsV2({ keys: 'bitcoin', locale: 'en' })) ?? [];
  expect(coin?.symbol).toBe('BTC');
  expect(service.sent.map(({ call }) => call)).toEqual(['GET v0/coins?keys=bitcoin&locale=ru']);
  store.dispatch(actionSetAppLanguage('en'));
});

test.each([
  ['en', 'GET v0/news?fundsSlugs=a&lang=en&limit=10'],
  ['ru', 'GET v0/news?fundsSlugs=a&limit=10'],
] as const)('the news of a fund for somebody who reads %s', async (language, call) => {
  store.dispatch(actionSetAppLanguage(language));
  await container.get(FundsController).getNews('a');
  expect(service.sent.map((request) => request.call)).toEqual([call]);
  store.dispatch(actionSetAppLanguage('en'));
});

test("one failure on a coin's page leaves the rest of it", async () => {
  const controller = container.get(CoinDetailController);
  service.answer('GET v0/launchpools/ethereum', 503, { message: 'Busy' });

  await expect(controller.getLaunchpools('ethereum')).rejects.toMatchObject({ name: '503' });
  expect(await controller.getCoinDetail('ethereum')).toMatchObject({ name: 'Ethereum' });
  expect(Array.isArray(await controller.getFundingRounds('ethereum'))).toBe(true);
  expect(Array.isArray((await controller.getInvestors('ethereum')).investors)).toBe(true);
  expect(await controller.getNodeSales('ethereum')).toEqual(expect.any(Object));
});
