import { getStopOfValue, readSingleValue } from './singleRange';

const days = [1, 30, 90, 365, 366].map((value) => ({ value }));

test.each([
  [45, 1],
  [1.5, 0],
  [0.5, 0],
  [400, 4],
  [0, undefined],
  [undefined, undefined],
])('%d days stand at stop %d', (value, stop) => {
  expect(getStopOfValue(days, value)).toBe(stop);
});

test('a text reads as a number or not at all', () => {
  expect(['', '1.', '1.5', 'x', '.', '1e21'].map(readSingleValue)).toEqual([
    0,
    1,
    1.5,
    undefined,
    undefined,
    undefined,
  ]);
});
