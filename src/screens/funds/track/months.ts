import type { TFundInvestmentTrackPoint } from '@/core/records';

export type TrackMonth = { key: string; year: number; month: number; count: number };

/** The months of the chart. Deals of which only the year is known belong to none. */
export const readMonths = (points: readonly TFundInvestmentTrackPoint[]): TrackMonth[] =>
  points.flatMap(({ date, showOnlyYear, leadCount, normalCount }) => {
    if (!date || showOnlyYear) return [];
    const start = new Date(date);
    return [
      {
        key: date,
        year: start.getUTCFullYear(),
        month: start.getUTCMonth(),
        count: leadCount + normalCount,
      },
    ];
  });

/** The scale beside the columns from its top down to 0, always even and with room above the highest column. */
export function makeScale(months: readonly TrackMonth[]): number[] {
  const highest = Math.max(0, ...months.map(({ count }) => count));
  const top = highest + (highest % 2 ? 1 : 2);
  const parts = [6, 5, 4, 3].find((count) => top % count === 0);
  if (parts) return countDown(top, top / parts);
  if (top <= MOST_IN_TWOS) return countDown(top, 2);
  const step = 2 * Math.ceil(top / 12);
  return countDown(Math.ceil(top / step) * step, step);
}

/** Beyond it the labels of every second number would lie on each other. */
const MOST_IN_TWOS = 22;

const countDown = (top: number, step: number) =>
  Array.from({ length: top / step + 1 }, (_, index) => top - index * step);

/** The years below the columns, each with the number of its months. */
export function countYears(months: readonly TrackMonth[]) {
  const years = new Map<number, number>();
  for (const { year } of months) years.set(year, (years.get(year) ?? 0) + 1);
  return [...years].sort(([one], [other]) => one - other).map(([year, count]) => ({ year, count }));
}
