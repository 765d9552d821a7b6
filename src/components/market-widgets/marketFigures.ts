import type { EnumWidgetsPeriod } from '@/core/enums';
import { formatPercent } from '@/core/format';
import type { TNumeric } from '@/core/records';

export type Point = { time: number; value: number };

/** A line of a chart; empty without points. */
export type FormattedSeries = { prices?: number[]; timestamps?: number[] };

/** How many points of a series a period covers: there is one for each hour. */
export const intervals: Record<EnumWidgetsPeriod, number> = { '30D': 720, '7D': 168, '24H': 24 };

const DAY = 24;

/** The last points, their values and their times in separate lists. */
export function getFormattedData(points: readonly Point[], count: number): FormattedSeries {
  if (!points.length) return {};
  const last = points.slice(-count);
  return { prices: last.map(({ value }) => value), timestamps: last.map(({ time }) => time) };
}

/** What was traded in a period. Each point covers the 24 hours before it, so one for each day is enough. */
export function getVolume(period: EnumWidgetsPeriod, points: readonly Point[]): number {
  if (period === '24H') return points.at(-1)?.value ?? 0;
  const covered = period === '7D' ? points.slice(-intervals['7D'] - 1) : points;
  return covered.reduce((sum, { value }, hour) => (hour % DAY ? sum : sum + value), 0);
}

export const getPercentChange = (first: number, last: number) => (100 * (last - first)) / first;

/** A change of one percent or more in whole numbers, a smaller one with its decimals; nothing for none. */
export function shortenPercent(percent: TNumeric): number | undefined {
  const value = Number(percent);
  return (Math.abs(value) < 1 ? formatPercent(value) : Math.trunc(value)) || undefined;
}
