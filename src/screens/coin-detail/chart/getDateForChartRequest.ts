import type { EnumPeriod } from '@/core/enums';
import { getDateWithOutTimeZone } from '@/core/format';

type Span = { days?: number; months?: number; candles: number };

const spans: Partial<Record<EnumPeriod, Span>> = {
  '24H': { days: 1, candles: 48 },
  '7D': { days: 7, candles: 42 },
  '30D': { days: 30, candles: 30 },
  '3M': { months: 3, candles: 45 },
  '6M': { months: 6, candles: 45 },
  '1Y': { months: 12, candles: 37 },
  YTD: { candles: 40 },
  ALL: { candles: 40 },
};
const USUAL_SPAN: Span = { days: 1, candles: 7 };

/**
 * What a chart of the period asks the service for. With `isUTC` the local calendar fields of both dates read
 * as UTC wall-clock time; without it the dates are true moments.
 */
export function getDateForChartRequest(period: EnumPeriod, isUTC = false) {
  const now = new Date();
  const { candles } = spans[period] ?? USUAL_SPAN;
  const read = (date: Date) => (isUTC ? getDateWithOutTimeZone(date) : date);
  return {
    dateFrom: period === 'ALL' ? undefined : read(findStart(period, now)),
    dateEnd: read(now),
    candleLimit: candles,
  };
}

/** By the service's calendar, or the chart would tell another change than its tables. */
function findStart(period: EnumPeriod, now: Date) {
  if (period === 'YTD') return new Date(Date.UTC(now.getUTCFullYear(), 0, 1));
  const { days = 0, months = 0 } = spans[period] ?? USUAL_SPAN;
  const start = new Date(now);
  // A day that the month doesn't have runs on into the next one: 31 May less 3 months is 3 March.
  start.setUTCMonth(start.getUTCMonth() - months);
  start.setUTCDate(start.getUTCDate() - days);
  return start;
}
