/** A time stamp or a date text. */
export type DateValue = Date | number | string;

/** A date as a record has it, where there may be none. */
export type MaybeDate = DateValue | null | undefined;

export const MONTH_NAMES_SHORT = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

export const MONTH_NAMES = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

/** Writes a moment by the calendar and the clock of the device; nothing for no date. */
export function writeDate(value: MaybeDate, write: (date: Date) => string) {
  const date = new Date(value || NaN);
  return Number.isNaN(date.getTime()) ? '' : write(date);
}

/** 01 Mar 2024 */
export const formatDateToDDMMMMYYYY = (value: MaybeDate) =>
  writeDate(value, (date) => `${twoDigits(date.getDate())} ${shortMonth(date)} ${date.getFullYear()}`);

/** 01.03.2024 */
export const formatDateToDDMMYYYY = (value: MaybeDate) =>
  writeDate(
    value,
    (date) => `${twoDigits(date.getDate())}.${twoDigits(date.getMonth() + 1)}.${date.getFullYear()}`,
  );

/** 2024-03-01 09:05:00 */
export const formatDateToYYYYMMDDTime = (value: MaybeDate) =>
  writeDate(value, (date) => {
    const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');
    const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
    return `${day} ${time}`;
  });

/** 09:05 */
export const formatClockTime = (value: MaybeDate) =>
  writeDate(value, (date) => [date.getHours(), date.getMinutes()].map(twoDigits).join(':'));

/** Mar 01, 2024, 09:05 */
export const formatMoment = (value: MaybeDate) =>
  writeDate(
    value,
    (date) =>
      `${shortMonth(date)} ${twoDigits(date.getDate())}, ${date.getFullYear()}, ${formatClockTime(date)}`,
  );

/** 1 Mar 2024 */
export const formatMarketDataDate = (value: MaybeDate) =>
  writeDate(value, (date) => `${date.getDate()} ${shortMonth(date)} ${date.getFullYear()}`);

/** 5 Mar, with the year only when it isn't this one */
export const formatRecentDay = (value: MaybeDate, now: Date) =>
  writeDate(value, (date) => {
    const day = `${date.getDate()} ${shortMonth(date)}`;
    return date.getFullYear() === now.getFullYear() ? day : `${day} ${date.getFullYear()}`;
  });

/** Whole days since then; 0 or less for a date to come. */
export const countDaysSince = (value: DateValue, now: Date) =>
  Math.trunc((now.getTime() - new Date(value).getTime()) / (24 * 60 * 60 * 1000));

/** A date whose local calendar fields show the UTC calendar fields of the given one. */
export function getDateWithOutTimeZone(value: DateValue): Date {
  const date = new Date(value);
  return new Date(date.getTime() + date.getTimezoneOffset() * 60_000);
}

export const fillEmptyPlaceInString = (value: number | string, width: number, fill: string) =>
  String(value).padStart(width, fill);

/** 7 as 07. */
export const twoDigits = (value: number) => fillEmptyPlaceInString(value, 2, '0');

const shortMonth = (date: Date) => MONTH_NAMES_SHORT[date.getMonth()] ?? '';
