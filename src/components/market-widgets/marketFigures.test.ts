import { getFormattedData, getPercentChange, getVolume, shortenPercent } from './marketFigures';

/** The value of each point is its place. */
const series = (length: number) => Array.from({ length }, (_, value) => ({ time: value * 10, value }));
const sum = (...values: number[]) => values.reduce((total, value) => total + value, 0);

test.each([
  ['24H', 200, 199],
  ['7D', 200, sum(31, 55, 79, 103, 127, 151, 175, 199)],
  ['7D', 30, sum(0, 24)],
  ['30D', 100, sum(0, 24, 48, 72, 96)],
  ['24H', 0, 0],
  ['30D', 0, 0],
] as const)('the volume of %s from %i hours', (period, length, volume) => {
  expect(getVolume(period, series(length))).toBe(volume);
});

test('a line holds the last points of its period', () => {
  expect(getFormattedData(series(4), 2)).toEqual({ prices: [2, 3], timestamps: [20, 30] });
  expect(getFormattedData(series(1), 24)).toEqual({ prices: [0], timestamps: [0] });
  expect(getFormattedData([], 24)).toEqual({});
  expect(getPercentChange(80, 60)).toBe(-25);
});

test.each([
  [12.9, 12],
  ['-3.7', -3],
  [0.9, 0.9],
  [-0.456, -0.46],
  [0.001, undefined],
  [0, undefined],
  ['?', undefined],
])('a change of %p reads %p', (percent, shown) => {
  expect(shortenPercent(percent)).toBe(shown);
});
