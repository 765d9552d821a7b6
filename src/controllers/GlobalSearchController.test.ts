import { AsyncStorageKeys } from '@/core/enums';
import type { TGlobalSearchHit } from '@/core/records';
import { store } from '@/core/store';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { GlobalSearchController } from './GlobalSearchController';
import { startLocalService } from './testing/localService';

let service: Awaited<ReturnType<typeof startLocalService>>;
let search: GlobalSearchController;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(() => {
  search = new Container().get(GlobalSearchController);
  search.updateSearchHistory([]);
});

const hit = (key: string): TGlobalSearchHit => ({ key, name: key, fullName: key, searchType: 'coin' });
const history = () => store.getState().globalSearch.history.map(({ key }) => key);

test('an opened result comes first, once, and the oldest leaves', () => {
  for (let i = 0; i < 32; i++) search.updateSearchHistory(hit(`coin-${i}`));
  expect(history()).toHaveLength(31);
  search.updateSearchHistory(hit('coin-5'));
  expect(history()).toHaveLength(31);
  expect(history().slice(0, 2)).toEqual(['coin-5', 'coin-31']);
  expect(history().filter((key) => key === 'coin-5')).toHaveLength(1);
});

test('one index serves the start and every search, and a failed one is asked for again', async () => {
  const requests = () => service.sent.filter(({ call }) => call.includes('search')).length;
  service.sent.length = 0;
  service.answer('GET mobile/v1/search', 500, {});
  await expect(search.getGlobalSearchData()).rejects.toThrow();
  await search.init();
  const index = await search.getGlobalSearchData();
  expect(store.getState().globalSearch.data).toBe(index);
  expect(requests()).toBe(2);
});

test('the history of the last run comes back, without what can not be read', async () => {
  const odd = [
    null,
    'text',
    { key: 'nameless' },
    { ...hit('a'), symbol: {} },
    { ...hit('b'), rankedCoins: [7] },
  ];
  // Otherwise the index would arrive during the next test.
  jest.spyOn(search, 'getGlobalSearchData').mockRejectedValue(new Error('offline'));
  await storage.setItem(AsyncStorageKeys.SearchHistory, '[{');
  await search.init();
  expect(history()).toEqual([]);
  await storage.setItem(AsyncStorageKeys.SearchHistory, JSON.stringify([...odd, hit('bitcoin')]));
  await search.init();
  expect(history()).toEqual(['bitcoin']);
});
