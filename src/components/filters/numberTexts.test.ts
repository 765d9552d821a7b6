import {
  getCurrentValueAsString,
  getRangeForValue,
  numberToPrettifiedText,
  textToNumber,
} from './numberTexts';

test.each([
  [0.5, '0.5'],
  [1000.5, '1 000.5'],
  [1500, '1 500'],
  [1e6, '1M'],
  [1500000, '1 500K'],
  [12345678, '12 345 678'],
  [-1234567, '-1 234 567'],
  [-5000, '-5K'],
  [999e12, '999 000B'],
])('%d is written %s and read back', (value, text) => {
  expect(numberToPrettifiedText(value)).toBe(text);
  expect(textToNumber(text)).toBe(value);
});

test.each([
  ['10m', 1e7],
  ['1M5', 10000005],
  ['1.5K', 1.5],
  ['K', 0],
  ['', 0],
  ['abc', NaN],
])('a typed "%s" reads %d', (text, value) => {
  expect(textToNumber(text)).toBe(value);
});

test('a field shows no more than the highest value, and nothing for an open end', () => {
  expect([150, 0, undefined, NaN].map((value) => getCurrentValueAsString(value, 100))).toEqual([
    '100',
    '0',
    '',
    '',
  ]);
});

test.each([
  [{}, undefined, ''],
  [{ from: 0, to: 0 }, undefined, ''],
  [{ from: 0, to: 100 }, undefined, '$100'],
  [{ from: 1500000, to: 2e9 }, undefined, '$1 500K — $2B'],
  [{ from: 5, to: 5 }, '%', '5% — 5%'],
  [{ from: 5, to: 10 }, '', '5 — 10'],
])('the range %j with the symbol %s reads "%s"', (range, symbol, text) => {
  expect(getRangeForValue(range, symbol)).toBe(text);
});
