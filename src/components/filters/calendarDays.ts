import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { startOfWeek } from 'date-fns/startOfWeek';

import type { FilterPeriod } from './commonFilterScreens';

const write = (date: Date) => format(date, 'yyyy-MM-dd');

/** The local day of a date as a text. A text that names a day is that day in every time zone. */
export function toDayText(value: string | number | Date | null | undefined) {
  if (!value) return undefined;
  return typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value) ? value : write(new Date(value));
}

/** The period after a day was tapped: the first tap starts it, the second ends it, the third starts another one. */
export function tapDay({ from, to }: FilterPeriod, day: string): FilterPeriod {
  if (!from || to) return { from: day, to: undefined };
  return from > day ? { from: day, to: from } : { from, to: day };
}

type DayMark = 'alone' | 'start' | 'inside' | 'end';

/** Up to this number, the days between the ends are marked too. The last day always is. */
const LONGEST_BAND = 1501;

export function markOfDay({ from, to }: FilterPeriod, day: string): DayMark | undefined {
  if (!from || day < from) return undefined;
  if (day === from) return !to || to === from ? 'alone' : 'start';
  if (!to || day > to) return undefined;
  if (day === to) return 'end';
  return differenceInCalendarDays(day, from) <= LONGEST_BAND ? 'inside' : undefined;
}

export type Month = { title: string; weeks: (string | undefined)[][] };

/** The weeks of a month, from Monday on; days of the months beside it are left out. */
export function createMonth(year: number, index: number): Month {
  const first = new Date(year, index, 1);
  const lead = differenceInCalendarDays(first, startOfWeek(first, { weekStartsOn: 1 }));
  const length = getDaysInMonth(first);

  const dayAt = (place: number) => {
    const day = place - lead;
    return day < 0 || day >= length ? undefined : write(addDays(first, day));
  };
  const weeks = Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_day, weekday) => dayAt(week * 7 + weekday)),
  );
  return { title: format(first, 'LLLL yyyy'), weeks };
}
