import { getChartSpan, getSpanChange, type ChartPeriod } from './valueChart';

const spans: [ChartPeriod, Date, string][] = [
  ['24H', new Date(2026, 4, 30, 9, 41, 7), '15m'],
  ['7D', new Date(2026, 4, 24, 9, 41, 7), '1h'],
  ['30D', new Date(2026, 4, 1, 9, 41, 7), '1h'],
  // February has no 31st.
  ['3M', new Date(2026, 2, 3, 9, 41, 7), '1d'],
  ['6M', new Date(2025, 11, 1, 9, 41, 7), '1d'],
  ['1Y', new Date(2025, 4, 31, 9, 41, 7), '7d'],
  ['ALL', new Date(0), '7d'],
];

test.each(spans)('%s begins on %s', (period, from, interval) => {
  expect(getChartSpan(period, new Date(2026, 4, 31, 9, 41, 7))).toEqual({ fromTs: from.getTime(), interval });
});

test.each([
  [[], 0, 0],
  [[5], 0, 0],
  [[0, 5], 5, 0],
  [[200, 9, 150], -50, -25],
  [[200, 0], -200, -100],
])('from the first to the last of %j', (values, amount, percent) => {
  expect(getSpanChange(values.map((value, time) => [time, value]))).toEqual({ amount, percent });
});
