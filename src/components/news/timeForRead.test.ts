import { timeForRead } from './timeForRead';

test.each([
  [0, '< 1'],
  ['0.5', '< 1'],
  [null, '< 1'],
  [undefined, '< 1'],
  ['soon', '< 1'],
  [1, 1],
  [2.5, 3],
  ['7', 7],
  [12.49, 12],
])('%j minutes read as %s', (value, text) => expect(timeForRead(value)).toBe(text));
