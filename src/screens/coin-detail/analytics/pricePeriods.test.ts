import type { TCoinDetail } from '@/core/records';

import { findPricePeriods, findScale } from './pricePeriods';

test('a period that lacks a price is left out', () => {
  const coin: TCoinDetail = {
    key: 'coin',
    name: 'Coin',
    histPrices: { '7D': { USD: 5 }, '30D': { USD: 6 }, '3M': {}, '1Y': { USD: 2 } },
    histData: {
      high: { '7D': { USD: 8 }, '30D': { USD: 9 }, '3M': { USD: 9 }, '1Y': { USD: 11 } },
      low: { '7D': { USD: 4 }, '30D': { USD: 0 }, '3M': { USD: 1 }, '1Y': { USD: 2 } },
    },
  };
  expect(findPricePeriods(coin)).toEqual([
    { code: '7D', start: 5, high: 8, low: 4 },
    { code: '1Y', start: 2, high: 11, low: 2 },
  ]);
  expect(findPricePeriods({ key: 'new', name: 'New' })).toEqual([]);
});

test('the scale reaches from a little below the lowest price to the highest', () => {
  const scale = findScale([
    { code: '7D', start: 5, high: 8, low: 4 },
    { code: '1Y', start: 2, high: 11.9, low: 2 },
  ]);
  expect(scale.steps(3).map((price) => price.toFixed(2))).toEqual(['1.90', '6.90', '11.90']);
  expect(scale.shareOf(11.9)).toBe(1);
  expect(scale.shareOf(2)).toBeCloseTo(0.01);
});
