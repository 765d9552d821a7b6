import {
  countDaysSince,
  formatClockTime,
  formatDateToDDMMMMYYYY,
  formatDateToDDMMYYYY,
  formatDateToYYYYMMDDTime,
  formatMarketDataDate,
  formatMoment,
  formatRecentDay,
  getDateWithOutTimeZone,
} from './dates';

const firstOfMarch = new Date(2024, 2, 1, 9, 5, 0);

test('date texts pad as their readers expect', () => {
  expect(formatDateToDDMMMMYYYY(firstOfMarch)).toBe('01 Mar 2024');
  expect(formatDateToDDMMYYYY(firstOfMarch)).toBe('01.03.2024');
  expect(formatDateToYYYYMMDDTime(firstOfMarch)).toBe('2024-03-01 09:05:00');
  expect(formatMarketDataDate(firstOfMarch)).toBe('1 Mar 2024');
  expect(formatClockTime(firstOfMarch)).toBe('09:05');
  expect(formatMoment(firstOfMarch)).toBe('Mar 01, 2024, 09:05');
  for (const none of [null, undefined, '', 'soon', new Date(NaN)])
    expect(formatMarketDataDate(none)).toBe('');
});

test('what happened lately is told without its year', () => {
  const now = new Date(2026, 6, 10, 12);
  expect(formatRecentDay(new Date(2026, 2, 5), now)).toBe('5 Mar');
  expect(formatRecentDay(new Date(2025, 2, 5), now)).toBe('5 Mar 2025');
  expect(countDaysSince(new Date(2026, 6, 2, 13), now)).toBe(7);
  expect(countDaysSince(new Date(2026, 6, 20), now)).toBeLessThan(1);
});

test('a server date keeps its UTC day in every time zone', () => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  expect(getDateWithOutTimeZone('2024-03-01T00:00:00Z').toISOString()).toBe('2024-03-01T05:00:00.000Z');
  offset.mockRestore();
});
