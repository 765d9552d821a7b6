import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addWeeks } from 'date-fns/addWeeks';
import { addYears } from 'date-fns/addYears';

export type TTimeSplit = Record<
  'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds',
  number
>;

const calendarUnits = [
  ['years', addYears],
  ['months', addMonths],
  ['weeks', addWeeks],
  ['days', addDays],
] as const;

const clockUnits = [
  ['hours', 60 * 60 * 1000],
  ['minutes', 60 * 1000],
  ['seconds', 1000],
] as const;

/**
 * The time from one moment to a later one, in whole units from the largest down. A skipped unit goes into the
 * smaller ones; a rest below the smallest is dropped.
 */
export function getTimeUntil(
  start: Date | number | string,
  target: Date | number | string,
  skip: readonly (keyof TTimeSplit)[] = [],
): TTimeSplit {
  const split = { years: 0, months: 0, weeks: 0, days: 0, hours: 0, minutes: 0, seconds: 0 };
  const end = new Date(target);
  let reached = new Date(start);

  // Months differ in length, and so do days when clocks change, so the units are added one by one, as on a calendar.
  for (const [unit, add] of calendarUnits) {
    if (skip.includes(unit)) continue;
    for (let next = add(reached, 1); next <= end; next = add(reached, 1)) {
      reached = next;
      split[unit] += 1;
    }
  }

  let rest = end.getTime() - reached.getTime();
  for (const [unit, length] of clockUnits) {
    if (skip.includes(unit) || !(rest > 0)) continue;
    split[unit] = Math.floor(rest / length);
    rest %= length;
  }
  return split;
}
