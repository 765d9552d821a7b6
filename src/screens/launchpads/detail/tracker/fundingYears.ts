import { DAY_MS, MONTH_NAMES_SHORT, toLocalDate } from '@/core/format';
import type { TProjectsFundingPoint } from '@/core/records';

export type TrackerType = 'project' | 'raise';

/** How many days each period goes back. */
export const trackerPeriods = { '1Y': 365, '2Y': 730, '3Y': 1095, ALL: Infinity } as const;
export type TrackerPeriod = keyof typeof trackerPeriods;

export type FundingMonth = {
  name: string;
  value: number;
  /** Of the largest month, from 0 to 1. */ share: number;
};

/** What the projects of a launchpad raised, or how many they were, month by month under each year of the period. */
export function listFundingYears(
  points: readonly TProjectsFundingPoint[],
  type: TrackerType,
  period: TrackerPeriod,
  now: Date,
) {
  const start = now.getTime() - trackerPeriods[period] * DAY_MS;
  const valueOf = ({ projectsCount, raised }: TProjectsFundingPoint) =>
    (type === 'project' ? projectsCount : raised) ?? 0;
  const shown = points.filter(({ date }) => new Date(date).getTime() > start);
  const largest = Math.max(0, ...shown.map(valueOf));

  const years = new Map<number, FundingMonth[]>();
  for (const point of shown) {
    // A month begins at midnight in London, which is still the month before in New York.
    const date = toLocalDate(point.date);
    const value = valueOf(point);
    const months = years.get(date.getFullYear()) ?? [];
    months.push({ name: MONTH_NAMES_SHORT[date.getMonth()] ?? '', value, share: largest && value / largest });
    years.set(date.getFullYear(), months);
  }
  return [...years].map(([year, months]) => ({ year, months })).sort((a, b) => a.year - b.year);
}
