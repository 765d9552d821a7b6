import {
  formatDateToDDMMMMYYYY,
  formatDateToDDMMYYYY,
  formatMarketDataDate,
  formatRecentDay,
  MONTH_NAMES_SHORT,
} from './dates';
import type { DateValue, MaybeDate } from './dates';
import { NOT_AVAILABLE } from './numbers';

/**
 * Token unlocks and sales belong to a day of the UTC calendar. That day is the same for everybody: whoever reads it in
 * New York or Tokyo must not find it a day earlier or later.
 */
export type UtcDay = number;

export const DAY_MS = 24 * 60 * 60 * 1000;

/** The UTC day of a moment, as the time stamp of its beginning; `NaN` for what is no date. */
export const utcDayOf = (value: DateValue): UtcDay => Math.floor(readTime(value) / DAY_MS) * DAY_MS;

/** How many days lie between today and the date: 0 today, 1 tomorrow, -1 yesterday. */
export const daysFromToday = (value: DateValue, now: Date) => (utcDayOf(value) - utcDayOf(now)) / DAY_MS;

/** The beginning of the UTC month of a moment, `months` later. */
export function utcMonthOf(value: DateValue, months = 0): UtcDay {
  const date = new Date(readTime(value));
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months, 1);
}

/**
 * A date that shows the UTC day on the calendar of the device, for whatever reads local dates. It is noon there, which
 * no change of the clocks touches.
 */
export function toLocalDate(value: DateValue): Date {
  const date = new Date(readTime(value));
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), 12);
}

/** 1 Mar 2024, or nothing for no date */
export const formatUtcDay = (value: MaybeDate) => (value ? formatMarketDataDate(toLocalDate(value)) : '');

/** 01 Mar 2024 */
export const formatUtcDayToDDMMMMYYYY = (value: DateValue) => formatDateToDDMMMMYYYY(toLocalDate(value));

/** 01.03.2024, or nothing for no date */
export const formatUtcDayToDDMMYYYY = (value: MaybeDate) =>
  value ? formatDateToDDMMYYYY(toLocalDate(value)) : '';

/** Mar 2024 */
export function formatUtcMonth(value: DateValue) {
  const date = new Date(readTime(value));
  return `${MONTH_NAMES_SHORT[date.getUTCMonth()] ?? ''} ${date.getUTCFullYear()}`;
}

/** 5 Mar, with the year only when it isn't this one */
export const formatRecentUtcDay = (value: DateValue, now: Date) =>
  formatRecentDay(toLocalDate(value), toLocalDate(now));

/** When money was raised: 5 Mar, 28 Nov 2023 in another year, 2023 where no more is known than that, else N/A. */
export function formatRoundDate(
  { date, showOnlyYear }: { date?: DateValue | null; showOnlyYear?: boolean },
  now: Date,
) {
  if (!date) return NOT_AVAILABLE;
  return showOnlyYear ? String(toLocalDate(date).getFullYear()) : formatRecentUtcDay(date, now);
}

/** A text with a time but without a zone would be read in that of the device. */
function readTime(value: DateValue): number {
  if (typeof value !== 'string') return Number(value);
  return Date.parse(/T[\d:.]+$/.test(value) ? `${value}Z` : value);
}
