import { calcPercentChange } from '@/core/format';
import type { TCoinDetailAnalytics } from '@/core/records';

/** The change in percent from a period's first price to its last; none while one of them is unknown. */
export const findReturn = (open: number | undefined, close: number | undefined) =>
  open && close ? calcPercentChange(open, close) : undefined;

export const writeReturn = (change: number) => `${change > 0 ? '+' : ''}${change}%`;

/** What a return looks like in a table, from a faint gain to a strong loss. */
export function getTableCellPercentBackgroundColor(change: number) {
  const size = Math.abs(change);
  const strength = size < 10 ? 'faint' : size < 20 ? 'medium' : 'strong';
  return `${strength}${change > 0 ? 'Gain' : 'Loss'}` as const;
}

const MONTHS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

/** The years, the latest first, and the months in which at least one of them has a history. */
export function tabulateMonths(history: NonNullable<TCoinDetailAnalytics['monthlyHistory']>) {
  const years = Object.entries(history)
    .map(([year, { months = {} }]) => ({ year: Number(year), months }))
    .sort((a, b) => b.year - a.year);
  const months = MONTHS.filter((month) => years.some((year) => year.months[month]));
  return { years, months };
}
