import { readRangeEnd, typeRangeEnd } from './rangeEnd';

const typeAll = (keys: string[], options: Parameters<typeof typeRangeEnd>[2]) =>
  keys.reduce((current, typed) => typeRangeEnd(typed, current, options), '');

test.each([
  ['1 500', '1500'],
  ['1M', '1000000'],
  ['1M5', '10000005'],
  ['50000000000', '10000000000'],
  ['-', ''],
  ['', ''],
  ['12x', '7'],
  ['9999999999999B', '7'],
])('whole numbers: "%s" in the field leaves %s', (typed, end) => {
  expect(typeRangeEnd(typed, '7', { max: 1e10 })).toBe(end);
});

test('decimals: what is typed stays, up to numbers that have no plain digits', () => {
  const options = { max: 1, isDecimal: true };
  expect(typeAll(['0', '0,', '0,5'], options)).toBe('0.5');
  expect(typeAll(['-', '-2', '-2.', '-2..'], options)).toBe('-2.');
  expect(typeRangeEnd('0.0000001', '0.000000', options)).toBe('0.000000');
});

test('an end without digits is open', () => {
  expect(['', '-', '.', '-2.', '0'].map(readRangeEnd)).toEqual([undefined, undefined, undefined, -2, 0]);
});
