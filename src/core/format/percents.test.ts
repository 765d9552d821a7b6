import { EnumPeriod } from '@/core/enums';

import {
  calcPercentChange,
  formatPercent,
  getCoinPercent,
  getPercentage,
  getPercentChange,
  writeMultiple,
} from './percents';

test.each([
  [12.345, 12.3],
  [9.876, 9.88],
  [-10.04, -10],
  [9.996, 10],
  [1.005, 1.01],
  [-1.005, -1.01],
  [-0.001, 0],
])('%d percent is shown as %d', (percent, shown) => {
  expect(formatPercent(percent)).toBe(shown);
});

test('a change is measured against the old value', () => {
  expect(calcPercentChange(200, 150)).toBe(-25);
  expect(getPercentage(1, 3)).toBe('33.33%');
  expect(getPercentage(1, 0)).toBe('N/A');
});

describe('the change of a record over a period', () => {
  const coin = {
    symbol: 'ETH',
    price: { USD: 110, BTC: 0.05 },
    histPrices: { '24H': { USD: 100, BTC: 0.04 }, '7D': { USD: 0 } },
  };
  const listed = {
    symbol: 'ETH',
    price: [{ currency: 'USD', value: 120 }],
    historicalPrices: [
      { period: 'D7', price: { USD: 80 } },
      { period: 'H24', price: { USD: 100 } },
    ],
  };

  test.each([
    ['a price map', coin, EnumPeriod['24H'], 'USD', 10],
    ['another currency', coin, EnumPeriod['24H'], 'BTC', 25],
    ['a price list with the codes of the service', listed, EnumPeriod['24H'], 'USD', 20],
    ['a past price of 0', coin, EnumPeriod['7D'], 'USD', undefined],
    ['a period without a price', coin, EnumPeriod['3M'], 'USD', undefined],
    ['a currency against itself', { ...coin, symbol: 'usd' }, EnumPeriod['24H'], 'USD', undefined],
    ['no record', undefined, EnumPeriod['24H'], 'USD', undefined],
  ])('%s', (_, record, period, currency, change) => {
    expect(getPercentChange(record, period, currency)).toBe(change);
  });

  test('a coin without a USD price has none', () => {
    expect(getCoinPercent(coin, EnumPeriod['24H'])).toBe(10);
    expect(getCoinPercent(coin, EnumPeriod['24H'], [4, 9, 5])).toBe(25);
    expect(getCoinPercent(coin, EnumPeriod['24H'], [4])).toBe(10);
    expect(getCoinPercent({ ...coin, price: {} }, EnumPeriod['24H'])).toBeUndefined();
  });
});

test('returns stand below each other with the same decimals, large ones without any', () => {
  const returns = ['0.50x', '0.99x', '999.00x', '1000x', '1250x'];
  expect([0.5, 0.987, 999, 999.5, 1250.4].map(writeMultiple)).toEqual(returns);
});
