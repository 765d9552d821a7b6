import type { EnumPeriod } from '@/core/enums';
import { calcPercentChange } from '@/core/format';
import type { TPortfolioManualChart, TPortfolioManualChartInterval } from '@/core/records';

export const chartPeriods = ['24H', '7D', '30D', '3M', '6M', '1Y', 'ALL'] as const satisfies EnumPeriod[];

export type ChartPeriod = (typeof chartPeriods)[number];

const intervals: Record<ChartPeriod, TPortfolioManualChartInterval> = {
  '24H': '15m',
  '7D': '1h',
  '30D': '1h',
  '3M': '1d',
  '6M': '1d',
  '1Y': '7d',
  ALL: '7d',
};

/** What the service is asked for. Days and months are those of the calendar: a day back is the same time of day. */
export function getChartSpan(period: ChartPeriod, now = new Date()) {
  const from = new Date(now);
  if (period === '24H') from.setDate(from.getDate() - 1);
  else if (period === '7D' || period === '30D') from.setDate(from.getDate() - parseInt(period, 10));
  else if (period === '3M' || period === '6M') from.setMonth(from.getMonth() - parseInt(period, 10));
  else if (period === '1Y') from.setFullYear(from.getFullYear() - 1);
  return { fromTs: period === 'ALL' ? 0 : from.getTime(), interval: intervals[period] };
}

/** From the first to the last value of a chart. */
export function getSpanChange(points: TPortfolioManualChart) {
  const first = points[0]?.[1];
  const last = points.at(-1)?.[1];
  if (points.length < 2 || first === undefined || last === undefined) return { amount: 0, percent: 0 };
  return { amount: last - first, percent: first === 0 ? 0 : calcPercentChange(first, last) };
}
