import type { EnumPickerModes } from '@/core/enums';
import { twoDigits } from '@/core/format';

type DatePart = 'day' | 'month' | 'year' | 'hours' | 'minutes';

interface Limits {
  minimumDate?: Date;
  maximumDate?: Date;
}

export const partsOf: Record<EnumPickerModes, readonly DatePart[]> = {
  date: ['day', 'month', 'year'],
  time: ['hours', 'minutes'],
  datetime: ['day', 'month', 'year', 'hours', 'minutes'],
  countdown: ['hours', 'minutes'],
};

export const readParts = (date: Date): Record<DatePart, number> => ({
  day: date.getDate(),
  month: date.getMonth(),
  year: date.getFullYear(),
  hours: date.getHours(),
  minutes: date.getMinutes(),
});

/** What a part of the date can be. */
export function listPart(
  part: DatePart,
  date: Date,
  { minimumDate, maximumDate }: Limits,
  monthNames: readonly string[],
) {
  const { month, year } = readParts(date);
  const ranges = {
    day: [1, daysOf(year, month)],
    month: [0, 11],
    year: [minimumDate?.getFullYear() ?? 1970, maximumDate?.getFullYear() ?? year + 50],
    hours: [0, 23],
    minutes: [0, 59],
  } as const;
  const [first, last] = ranges[part];

  return Array.from({ length: last - first + 1 }, (_, index) => {
    const value = first + index;
    const label = part === 'month' ? monthNames[value] : twoDigits(value);
    return { value, label: label ?? '' };
  });
}

/** The date with one part changed, moved to the last day of a shorter month and to the nearest date allowed. */
export function changePart(date: Date, part: DatePart, value: number, limits: Limits): Date {
  const parts = readParts(date);
  parts[part] = value;
  const { year, month, day, hours, minutes } = parts;
  const changed = new Date(year, month, Math.min(day, daysOf(year, month)), hours, minutes);

  const { minimumDate = changed, maximumDate = changed } = limits;
  if (changed < minimumDate) return minimumDate;
  return changed > maximumDate ? maximumDate : changed;
}

const daysOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();
