import type { TFiatCoin } from '@/core/records';

import { findFiatCoins } from './findFiatCoins';

const fiat = (symbol: string, name: string, USD: number): TFiatCoin => ({
  key: symbol.toLowerCase(),
  name,
  symbol,
  price: { USD },
  type: 'fiat',
});
const coins = [
  fiat('JPY', 'Japanese Yen', 0.007),
  fiat('CHF', 'Swiss Franc', 1.2),
  fiat('GBP', 'Pound Sterling', 1.3),
  fiat('USD', 'US Dollar', 1),
  fiat('CAD', 'Canadian Dollar', 0.7),
];

test.each([
  ['', ['USD', 'GBP', 'CAD', 'JPY']],
  ['DOLLAR', ['USD', 'CAD']],
  ['gbp', ['GBP']],
  ['franc', []],
])('"%s" finds %j', (text, symbols) => {
  expect(findFiatCoins(coins, text).map(({ symbol }) => symbol)).toEqual(symbols);
});
