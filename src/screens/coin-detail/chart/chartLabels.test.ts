import type { EnumPeriod } from '@/core/enums';

import { getLabelDate, useGetChartLabels, writeDateLabel } from './chartLabels';

const seriesOf = (count: number) => Array.from({ length: count }, (_, timestamp) => ({ timestamp }));

test.each([
  [48, [7, 15, 23, 31, 39]],
  [42, [6, 13, 20, 27, 34]],
  [30, [4, 9, 14, 19, 24]],
  [45, [6, 14, 22, 30, 38]],
  [37, [6, 12, 18, 24, 30]],
  [40, [5, 12, 19, 26, 33]],
  [14, [2, 4, 6, 8, 10]],
  [16, [4, 7, 10]],
  [12, [3, 5, 7]],
  [9, [1, 4, 7]],
  [3, [0, 1, 2]],
  [2, [-1, 0, 1]],
  [1, [-1, 0, 1]],
  [0, [-2, -1, 0]],
])('of %i points, those at %j carry a date', (count, positions) => {
  const labels = getLabelDate(seriesOf(count));
  expect(labels.map(({ index }) => index)).toEqual(positions);
  const inside = positions.filter((index) => index >= 0 && index < count);
  expect(labels.flatMap(({ timestamp }) => timestamp ?? [])).toEqual(inside);
});

test('five values run from the highest to the lowest', () => {
  const series = {
    chartLineData: [10, 50, 30].map((value, timestamp) => ({ timestamp, value })),
    chartCandleData: [{ timestamp: 0, open: 4, high: 8, low: 0, close: 5 }],
  };
  expect(useGetChartLabels({ chartType: 'chart', ...series }).value).toEqual([50, 40, 30, 20, 10]);
  expect(useGetChartLabels({ chartType: 'candle', ...series }).value).toEqual([8, 6, 4, 2, 0]);
  const empty = { chartLineData: [], chartCandleData: [] };
  expect(useGetChartLabels({ chartType: 'chart', ...empty }).value).toEqual([0, 0, 0, 0, 0]);
});

test.each<[EnumPeriod, string]>([
  ['24H', '9:05'],
  ['1Y', '5 Mar'],
  ['ALL', '5 Mar'],
  ['14D', ''],
])('%s in a series of a year reads "%s"', (period, text) => {
  expect(writeDateLabel({ index: 0, timestamp: new Date(2024, 2, 5, 9, 5).getTime() }, period)).toBe(text);
});

test.each([
  ['2025-11-12', '2026 Apr Jul Oct'],
  ['2025-02-10', 'Jul 2026 Jul'],
  ['2023-03-23', '2024 2025 2026'],
  ['2020-04-01', '2022 2024 2026'],
  ['2010-07-17', '2013 2016 2019 2022 2025'],
])('a life since %s until the end of 2026 is marked by %s', (first, texts) => {
  const start = Date.parse(first);
  const step = (Date.parse('2026-12-28') - start) / 39;
  const series = Array.from({ length: 40 }, (_, place) => ({ timestamp: start + place * step }));
  const labels = getLabelDate(series);
  expect(labels.map((label) => writeDateLabel(label, 'ALL')).join(' ')).toBe(texts);
});

test.each([
  ['1 January', '2026-01-01T15:00', '2:15 4:52 7:30 10:07 12:45'],
  ['2 January', '2026-01-02T15:00', '2 Jan'],
  ['4 January', '2026-01-04T15:00', '2 Jan 3 Jan 4 Jan'],
  ['6 January', '2026-01-06T15:00', '2 Jan 3 Jan 4 Jan 5 Jan 6 Jan'],
  ['8 January', '2026-01-08T15:00', '2 Jan 3 Jan 4 Jan 6 Jan 7 Jan'],
])('on %s the year so far names no moment twice', (_, now, texts) => {
  const start = new Date('2026-01-01T00:00').getTime();
  const step = (new Date(now).getTime() - start) / 40;
  const series = Array.from({ length: 41 }, (_, place) => ({ timestamp: start + place * step }));
  expect(
    getLabelDate(series)
      .map((label) => writeDateLabel(label, 'YTD'))
      .join(' '),
  ).toBe(texts);
});
