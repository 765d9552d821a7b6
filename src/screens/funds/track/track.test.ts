import { countYears, makeScale, readMonths } from './months';
import { findStartDate, readTrackPeriod } from './trackPeriods';

test('periods begin by the calendar of the device, written as a day of UTC', () => {
  const now = new Date('2026-12-17T12:00:00Z');
  expect(findStartDate('3M', now)).toBe('2026-09-17');
  expect(findStartDate('2Y', now)).toBe('2024-12-17');
  // The first hours of a year belong to that year.
  expect(findStartDate('YTD', new Date(2026, 0, 1, 0, 30))).toBe('2026-01-01');
  expect(findStartDate('ALL', now)).toBeUndefined();
});

test('a period that can not be read counts as none', () => {
  expect(['"6M"', null, 'not JSON', '"7D"'].map(readTrackPeriod)).toEqual(['6M', 'ALL', 'ALL', 'ALL']);
});

const point = (date: string, leadCount = 0, normalCount = 0, showOnlyYear = false) => ({
  date,
  leadCount,
  normalCount,
  showOnlyYear,
});

test('months are those of the service, wherever the device is', () => {
  const months = readMonths([
    point('2023-01-01T00:00:00Z', 1, 1, true),
    point('2023-11-01T00:00:00Z', 1, 2),
    point('2023-12-01T00:00:00Z'),
    point('2024-01-01T00:00:00Z', 0, 4),
  ]);
  expect(months.map(({ month, count }) => [month, count])).toEqual([
    [10, 3],
    [11, 0],
    [0, 4],
  ]);
  expect(countYears(months)).toEqual([
    { year: 2023, count: 2 },
    { year: 2024, count: 1 },
  ]);
});

test.each([
  [0, [2, 0]],
  [5, [6, 5, 4, 3, 2, 1, 0]],
  [7, [8, 6, 4, 2, 0]],
  [9, [10, 8, 6, 4, 2, 0]],
  [13, [14, 12, 10, 8, 6, 4, 2, 0]],
  [45, [48, 40, 32, 24, 16, 8, 0]],
])('the scale for %i investments in a month', (count, scale) => {
  expect(makeScale(readMonths([point('2024-01-01', count)]))).toEqual(scale);
});
