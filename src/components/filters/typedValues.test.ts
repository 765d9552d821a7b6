import { getLimitedInputValue, isExponential, sanitizeDecimalValue } from './typedValues';

test.each([
  ['12.5a', '12.5'],
  ['1.2.', '1.2'],
  ['1.2.3', '1.23'],
  ['1.2.3.4', '1.2.34'],
  ['--1', '-1'],
  ['1-2', '12'],
  ['a-1', '1'],
  ['.', '.'],
])('a typed "%s" is cleaned to "%s"', (typed, text) => {
  expect(sanitizeDecimalValue(typed)).toBe(text);
});

test('a value is kept within the bounds that are there', () => {
  expect(getLimitedInputValue(5, 10, 20)).toBe(10);
  expect(getLimitedInputValue(25, 10, 20)).toBe(20);
  expect(getLimitedInputValue(25, 10)).toBe(25);
  expect(getLimitedInputValue(-5, undefined, 20)).toBe(-5);
});

test('numbers beyond plain digits are told apart', () => {
  expect([1e21, 1e-7, 1e20, 1e-6, 0, NaN].map(isExponential)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});
