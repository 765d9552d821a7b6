import { EnumPeriod } from '@/core/enums';

/** In the order of their buttons. */
export const trackPeriods = [
  EnumPeriod['3M'],
  EnumPeriod['6M'],
  EnumPeriod['1Y'],
  EnumPeriod['2Y'],
  EnumPeriod.YTD,
  EnumPeriod.ALL,
] as const;
export type TrackPeriod = (typeof trackPeriods)[number];

const monthsBack: Partial<Record<TrackPeriod, number>> = { '3M': 3, '6M': 6, '1Y': 12, '2Y': 24 };

/** The day with which a period begins, as the service takes it; none for the whole life of the fund. */
export function findStartDate(period: TrackPeriod, now = new Date()) {
  if (period === EnumPeriod.YTD) return `${now.getFullYear()}-01-01`;
  const months = monthsBack[period];
  if (!months) return undefined;
  const start = new Date(now);
  start.setMonth(start.getMonth() - months);
  return start.toISOString().slice(0, 10);
}

/** The period that was chosen last, as the device has kept it; what can't be read counts as no choice. */
export function readTrackPeriod(stored: string | null): TrackPeriod {
  return trackPeriods.find((period) => stored === JSON.stringify(period)) ?? EnumPeriod.ALL;
}
