import { EnumPeriod, TListSort, TSortDirection } from '@/core/enums';

import { sortSummaries } from './summaries';

const summary = (name: string, marketCap: number, change: number) => ({
  name,
  slug: name,
  marketCap,
  avgPriceChange: { [EnumPeriod['24H']]: change },
});
const summaries = [summary('b', 3, 2), summary('a', 2, 1), summary('c', 1, 3)];

test.each([
  [TListSort.NAME, 'cba'],
  [TListSort.MARKET_CAP, 'bac'],
  [TListSort.PRICE_CHANGE, 'cba'],
])('by %s, the highest first', (value, names) => {
  const sorted = sortSummaries(summaries, { value, direction: TSortDirection.DESC }, EnumPeriod['24H']);
  expect(sorted.map(({ name }) => name).join('')).toBe(names);
});
