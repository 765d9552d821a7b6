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

/**
 * What a chart of the period asks the service for. With `isUTC` the local calendar fields of both dates read
 * as UTC wall-clock time; without it the dates are true moments.
 */
export function getDateForChartRequest(period: EnumPeriod, isUTC = false) {
  const dateEnd = isUTC ? getDateWithOutTimeZone(Date.now()) : new Date();
  const dateFrom = new Date(dateEnd);
  const { days = 0, months = 0, candles } = spans[period] ?? { days: 1, candles: 7 };

  // A day that the month doesn't have runs on into the next one: 31 May less 3 months is 3 March.
  dateFrom.setMonth(dateFrom.getMonth() - months);
  dateFrom.setDate(dateFrom.getDate() - days);
  // The year begins when the service's does, or the chart would tell another change than its tables.
  if (period === 'YTD') {
    const start = Date.UTC(new Date().getUTCFullYear(), 0, 1);
    dateFrom.setTime(isUTC ? getDateWithOutTimeZone(start).getTime() : start);
  }

  return { dateFrom: period === 'ALL' ? undefined : dateFrom, dateEnd, candleLimit: candles };
}
