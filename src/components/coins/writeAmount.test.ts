import { writeAmount, type Amount } from './writeAmount';

const fiat = { symbol: 'EUR', price: 1.25 };
const crypto = { symbol: 'BTC', price: 60000 };
const withSymbol = { isShowCurrencySymbol: true };
const inCrypto = { isCryptoCurrency: true, isShowCurrencySymbol: true };

test.each<[string, Amount, string]>([
  ['in euros', { value: 250, ...withSymbol }, '€ 200.00'],
  ['in bitcoins', { value: 3000, ...inCrypto }, 'Ƀ 0.05'],
  ['in dollars all the same', { value: 250, isUSD: true, ...withSymbol }, '$ 250.00'],
  ['below zero', { value: -15, ...withSymbol }, '-€ 12.00'],
  ['missing', withSymbol, '€ 0.00'],
  ['unknown', { value: 'N/A', ...withSymbol, afterSymbol: '!' }, 'N/A!'],
  ['as text', { value: '12' }, 'N/A'],
  ['hidden', { value: 'N/A', isHidden: true, afterSymbol: '!' }, '*****!'],
  ['price of the display coin', { value: 'N/A', coin: { symbol: 'BTC' }, ...inCrypto }, 'Ƀ 1.00'],
  ['at the limit for letters', { value: 12.5e6, options: { limitValueForLetters: 1e7 } }, '10,000,000'],
  ['above that limit', { value: 15e6, options: { limitValueForLetters: 1e7 } }, '12.00M'],
  [
    'supply of a coin',
    { value: 19.5e6, isUSD: true, options: { preSymbol: 'BTC', withLetters: true } },
    'BTC 19.50M',
  ],
])('an amount %s', (_name, amount, text) => {
  expect(writeAmount(amount, { fiat, crypto })).toBe(text);
});

test('nothing is converted before the price of the display coin is known', () => {
  const unpriced = { fiat, crypto: { symbol: 'BTC' } };
  expect(writeAmount({ value: 10, ...inCrypto }, unpriced)).toBe('N/A');
});
