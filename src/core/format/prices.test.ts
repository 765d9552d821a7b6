import { formatPrice } from './numbers';
import { convertToFiatCoin, formatAsUSD, getPrice, renderHiddenPrice } from './prices';

test.each([
  ['a list', [{ currency: 'EUR', value: 1 }, { currency: 'USD', value: 2 }], 2], // prettier-ignore
  ['a map', { EUR: 1, USD: 2 }, 2],
  ['a plain number', 2, 2],
  ['no price', undefined, undefined],
])('the USD price from %s', (_, price, usd) => {
  expect(getPrice({ price })).toBe(usd);
});

test('a USD amount in a display currency, once its price is known', () => {
  expect(convertToFiatCoin({ price: 0.5 }, 10)).toBe(20);
  expect(formatPrice(convertToFiatCoin({ price: undefined }, 10))).toBe('N/A');
});

test.each([
  [1234567, undefined, '$1 234 567'],
  [1234.5678, '€', '€1 234.5678'],
  [100, '', '100'],
])('the bound %d with the symbol %p reads %s', (value, symbol, text) => {
  expect(formatAsUSD(value, symbol)).toBe(text);
});

test('a hidden balance shows asterisks', () => {
  expect(renderHiddenPrice(12, true, '$')).toBe('$*****');
  expect(renderHiddenPrice(12, false, '$')).toBe(12);
});
