import { pickDay, pickTime, writeDayAndTime } from './dates';

test('a picked day keeps the time, and a picked time the day and the seconds', () => {
  const date = new Date(2026, 1, 10, 9, 7, 33, 250);
  const day = pickDay(date, new Date(2026, 2, 31));
  expect(day).toEqual(new Date(2026, 2, 31, 9, 7, 33, 250));
  expect(pickTime(day, new Date(2026, 0, 1, 23, 59))).toEqual(new Date(2026, 2, 31, 23, 59, 33, 250));
  expect(writeDayAndTime(date)).toBe('Feb 10, 2026, 09:07');
});
