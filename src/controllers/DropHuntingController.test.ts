import { Container } from './container';
import { DropHuntingController } from './DropHuntingController';
import { startLocalService } from './testing/localService';

let service: Awaited<ReturnType<typeof startLocalService>>;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

test('a search leaves no coin out, and keeps their order over all pages', async () => {
  const activities = new Container().get(DropHuntingController);
  const filters = await activities.fetchActivityTableFilters();
  const coins = filters.coins.map(({ key }) => key).reverse();
  // Coins of one category are few enough for a quick test, and stand in every part of the search.
  const categoryIds = filters.categories.slice(0, 1).map(({ id }) => id);
  const fetchAll = async (query: { coins?: string[] }) => {
    const keys: string[] = [];
    for (;;) {
      const { data, count } = await activities.fetchActivityTable({
        ...query,
        categoryIds,
        offset: keys.length,
        limit: 20,
      });
      keys.push(...data.map(({ key }) => key));
      if (!data.length || keys.length >= count) return keys;
    }
  };

  // Without a filter by status: how many activities have a certain one changes from day to day.
  const all = await fetchAll({});
  const found = await fetchAll({ coins });
  expect(all.length).toBeGreaterThan(20);
  expect([...found].sort()).toEqual([...all].sort());
  const places = found.map((key) => coins.indexOf(key.replace(/-activity.*/, '')));
  expect(places).toEqual([...places].sort((a, b) => a - b));
});
