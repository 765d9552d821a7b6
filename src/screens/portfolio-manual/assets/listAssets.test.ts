import type { TPortfolioManualCoin, TPortfolioManualHolding } from '@/core/records';

import { listAssets, type AssetSort } from './listAssets';

const holding = (quantity: number, profit?: number): TPortfolioManualHolding => ({
  quantity,
  valueUSD: 0,
  invested: 0,
  avgBuyPrice: 0,
  profit: profit === undefined ? undefined : { usd: profit, percent: 0 },
});
const coin = (key: string, price?: number, before = 0): TPortfolioManualCoin => ({
  key,
  name: key,
  price: { USD: price },
  histPrices: { '24H': { USD: before } },
});

const coins = [
  coin('b', 1, 2),
  coin('unheld', 3),
  coin('A', 10, 8),
  coin('c', 5),
  coin('unpriced'),
  coin('tiny', 0.1),
];
const holdings = {
  A: holding(1, -5),
  b: holding(5, 3),
  c: holding(9.99 / 5),
  unpriced: holding(100, 9),
  tiny: holding(100.1 - 0.1),
  unlisted: holding(1),
};

const list = (value: AssetSort['value'], direction: AssetSort['direction'] = 'DESC', threshold = 0) =>
  listAssets(holdings, coins, { sort: { value, direction }, period: '24H', threshold }).map(
    ({ coin: { key } }) => key,
  );

test('sorts what is held, whatever the service tells of other coins', () => {
  expect(list('holding')).toEqual(['A', 'tiny', 'c', 'b', 'unpriced']);
  expect(list('holding', 'ASC')).toEqual(['unpriced', 'b', 'c', 'A', 'tiny']);
  expect(list('name')).toEqual(['unpriced', 'tiny', 'c', 'b', 'A']);
  expect(list('price')).toEqual(['A', 'b', 'c', 'unpriced', 'tiny']);
  expect(list('price', 'ASC')).toEqual(['b', 'A', 'c', 'unpriced', 'tiny']);
  expect(list('profit')).toEqual(['unpriced', 'b', 'A', 'c', 'tiny']);
});

test('hides what is worth less than the threshold, and what has no price', () => {
  expect(list('holding', 'DESC', 10)).toEqual(['A', 'tiny']);
  expect(
    listAssets(holdings, undefined, {
      sort: { value: 'name', direction: 'ASC' },
      period: '7D',
      threshold: 0,
    }),
  ).toEqual([]);
});
