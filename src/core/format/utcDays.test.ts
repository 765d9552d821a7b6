import { execFileSync } from 'node:child_process';

import { daysFromToday, formatUtcDay, formatUtcDayToDDMMYYYY, utcDayOf, utcMonthOf } from './utcDays';

const dates = ['2025-04-01', '2025-04-01T00:00:00.000Z', '2025-04-01T00:00:00', '2025-04-01T23:59:59Z'];

it('reads the same day in every zone', () => {
  // Tests have a copy of the environment, in which the zone can't be changed.
  const script = `
    const days = require('./src/core/format/utcDays');
    const { formatRoundDate, formatUtcDay, formatUtcDayToDDMMYYYY, formatUtcMonth, utcDayOf } = days;
    const now = new Date('2026-06-01T00:00:00Z');
    const read = (date) => [formatUtcDay(date), formatUtcDayToDDMMYYYY(date), formatUtcMonth(date), utcDayOf(date),
      formatRoundDate({ date }, now), formatRoundDate({ date: '2023-01-01T00:00:00Z', showOnlyYear: true }, now)];
    const readings = ['Asia/Tokyo', 'America/New_York', 'America/Santiago'].map((zone) => {
      process.env.TZ = zone;
      return { isElsewhere: new Date().getTimezoneOffset() !== 0, texts: ${JSON.stringify(dates)}.map(read) };
    });
    console.log(JSON.stringify(readings));
  `;
  const output = execFileSync(process.execPath, ['-r', 'tsx/cjs', '-e', script]);
  const texts = dates.map(() => [
    '1 Apr 2025',
    '01.04.2025',
    'Apr 2025',
    Date.UTC(2025, 3, 1),
    '1 Apr 2025',
    '2023',
  ]);
  const reading = { isElsewhere: true, texts };
  expect(JSON.parse(output.toString())).toEqual([reading, reading, reading]);
});

it('counts whole days from today, whatever the hour', () => {
  for (const hour of [0, 11, 23]) {
    const now = new Date(Date.UTC(2025, 2, 30, hour, 59, 59));
    expect(dates.map((date) => daysFromToday(date, now))).toEqual([2, 2, 2, 2]);
  }
});

it('knows months, and reads nothing out of no date', () => {
  expect(utcMonthOf('2025-12-31T23:00:00Z')).toBe(Date.UTC(2025, 11, 1));
  expect(utcMonthOf('2025-12-31', 2)).toBe(Date.UTC(2026, 1, 1));
  expect([formatUtcDay(null), formatUtcDay('no date'), formatUtcDayToDDMMYYYY(undefined)]).toEqual([
    '',
    '',
    '',
  ]);
  expect(utcDayOf('no date')).toBeNaN();
});
