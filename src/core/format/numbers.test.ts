import {
  calcFractionalLength,
  formatCount,
  formatPrice,
  numberFormat,
  type PriceFormatOptions,
  writeInDigits,
} from './numbers';

test.each([
  [1234.5, 0],
  [12.3456, 2],
  [0.5, 3],
  [0.9999, 3],
  [0.05, 2],
  [0.051, 3],
  [0.0512, 4],
  [0.0999999, 4],
  [0.00999999, 3],
  [0.000123, 6],
  [0.0000123, 7],
  [0, 2],
  [1e-20, 2],
])('%d deserves %d decimals', (value, decimals) => {
  expect(calcFractionalLength(value)).toBe(decimals);
});

test.each([
  ['9.24e-6', '0.00000924'],
  [8.99e-11, '0.0000000000899'],
  [5e-7, '0.0000005'],
  [0.000001, '0.000001'],
  ['2.50', '2.50'],
  ['', ''],
  // On the way to 5e-05, and pasted nonsense.
  ['5e-0', '5e-0'],
  ['5e-9999999999', '5e-9999999999'],
])('%j is written in digits as "%s"', (number, text) => expect(writeInDigits(number)).toBe(text));

const prices: [number | string | null | undefined, PriceFormatOptions | undefined, string][] = [
  [1234.5, undefined, '1,235'],
  [1234.5, { withLetters: true }, '1.23K'],
  [1_500_000, { withLetters: true }, '1.50M'],
  [2_500_000_000, { withLetters: true, preSymbol: '$' }, '$ 2.50B'],
  [1.34e12, { withLetters: true }, '1.34T'],
  [999, { withLetters: true }, '999.00'],
  [1000, { withLetters: true }, '1.00K'],
  [999_999.999, { withLetters: true }, '1.00M'],
  [1_005_000, { withLetters: true }, '1.01M'],
  [-1234.56, undefined, '-1,235'],
  [-1234.56, { preSymbol: '$' }, '-$ 1,235'],
  [12.3456, undefined, '12.35'],
  [1.005, undefined, '1.01'],
  [999.999, undefined, '1,000.00'],
  [1_002_003_004, undefined, '1,002,003,004'],
  [1, undefined, '1.00'],
  [1.001, undefined, '1.00'],
  [0.9999, undefined, '1.000'],
  [0.5, undefined, '0.500'],
  [0.1235, undefined, '0.124'],
  [0.0999999, undefined, '0.1000'],
  [0.0123456, undefined, '0.0123'],
  [0.0000123, undefined, '0.0000123'],
  [0.0000056, undefined, '5.60e-6'],
  [0.0000056, { fractionalLength: 8 }, '0.0000056'],
  [0.0000005, undefined, '5e-7'],
  [0.00000012, undefined, '1.20e-7'],
  [0.00000012, { fractionalLength: 8 }, '0.00000012'],
  [0.0000001235, { fractionalLength: 8 }, '0.000000124'],
  [0, undefined, '0.00'],
  [-0, { preSymbol: '$' }, '$ 0.00'],
  [1.5, { fractionalLength: 4 }, '1.5'],
  [12, { fractionalLength: 4 }, '12'],
  [1234.56789, { fractionalLength: 2 }, '1,234.57'],
  [1234.56789, { fractionalLength: 0 }, '1,235'],
  [12345678901234.5, { fractionalLength: 3 }, '12,345,678,901,234.5'],
  [5_000_000_000_000_001, undefined, '5,000,000,000,000,001'],
  [12345678901234567890, undefined, '12,345,678,901,234,567,000'],
  [12345678999999999999, { withLetters: true }, '12,345,679.00T'],
  [1.5e21, undefined, '1,500,000,000,000,000,000,000'],
  ['12', undefined, 'N/A'],
  ['N/A', undefined, 'N/A'],
  [undefined, undefined, 'N/A'],
  [null, undefined, 'N/A'],
  [NaN, undefined, 'N/A'],
  [Infinity, undefined, 'N/A'],
  [Number.MAX_VALUE, undefined, 'N/A'],
];

test.each(prices)('the price %p with %j reads %s', (value, options, text) => {
  expect(formatPrice(value, options)).toBe(text);
});

test('the sign is the business of whoever asks for a magnitude', () => {
  expect(numberFormat(-5)).toBe('5.00');
});

test.each([
  [0, '0'],
  [950, '950'],
  [1000, '1.00K'],
  [12_345, '12.35K'],
  [undefined, 'N/A'],
])('%d people are written %s', (count, text) => {
  expect(formatCount(count)).toBe(text);
});
