import { formatClockTime, MONTH_NAMES, MONTH_NAMES_SHORT, writeDate, type DateValue } from '@/core/format';

/** 5 January 2024 */
export const writeLongDay = (value: DateValue) =>
  writeDate(value, (date) => `${date.getDate()} ${MONTH_NAMES[date.getMonth()]} ${date.getFullYear()}`);

/** Jan 5, 2024, 09:07 */
export const writeDayAndTime = (value: DateValue) =>
  writeDate(
    value,
    (date) =>
      `${MONTH_NAMES_SHORT[date.getMonth()]} ${date.getDate()}, ${date.getFullYear()}, ${formatClockTime(date)}`,
  );

/** The date on another day, at the same time. All parts change at once: February has no 31st to pass through. */
export function pickDay(date: Date, day: Date) {
  const picked = new Date(date);
  picked.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return picked;
}

/** The same day at another time. A picker knows no seconds; those of the date stay. */
export function pickTime(date: Date, time: Date) {
  const picked = new Date(date);
  picked.setHours(time.getHours(), time.getMinutes());
  return picked;
}
