import type { EnumPeriod } from '@/core/enums';
import { MONTH_NAMES_SHORT } from '@/core/format';

/** A moment of a chart over the period, in the time zone of the phone: the hour or the day, with the year if needed. */
export function writeChartTime(
  timestamp: number,
  period: EnumPeriod | undefined,
  isOneYear: boolean,
): string {
  'worklet';
  const date = new Date(timestamp);
  const day = `${date.getDate()} ${MONTH_NAMES_SHORT[date.getMonth()]}`;
  switch (period) {
    case '24H':
      return `${date.getHours()}:${String(date.getMinutes()).padStart(2, '0')}`;
    case '7D':
    case '30D':
    case '3M':
    case '6M':
    case '1Y':
    case 'YTD':
      return day;
    case 'ALL':
      return isOneYear ? day : `${day} ${date.getFullYear()}`;
    default:
      return '';
  }
}
