import type { ValueOf } from './valueOf';

/** Periods of price changes, charts and tables, in the order they are shown. */
export const EnumPeriod = {
  '24H': '24H',
  '7D': '7D',
  '14D': '14D',
  '30D': '30D',
  '3M': '3M',
  '6M': '6M',
  '1Y': '1Y',
  '2Y': '2Y',
  '3Y': '3Y',
  YTD: 'YTD',
  ALL: 'ALL',
  MTD: 'MTD',
} as const;
export type EnumPeriod = ValueOf<typeof EnumPeriod>;

/** The same periods as the change and price lists of a coin record spell them. */
export const EnumPeriodGQL = {
  H24: 'H24',
  D7: 'D7',
  D14: 'D14',
  D30: 'D30',
  M3: 'M3',
  M6: 'M6',
  Y1: 'Y1',
  YTD: 'YTD',
  ALL: 'ALL',
  MTD: 'MTD',
} as const;
export type EnumPeriodGQL = ValueOf<typeof EnumPeriodGQL>;

/** Periods of the price-change filter of token unlocks. */
export const Periods = {
  H24: '24H',
  D1: '1D',
  D7: '7D',
  D30: '30D',
} as const;
export type Periods = ValueOf<typeof Periods>;

/** Periods of the market widgets in a fund's portfolio. */
export const EnumWidgetsPeriod = {
  '24H': '24H',
  '7D': '7D',
  '30D': '30D',
} as const;
export type EnumWidgetsPeriod = ValueOf<typeof EnumWidgetsPeriod>;

/** Keys of a tracked wallet's balance changes. */
export const EnumPortfolioTrackerBalanceWalletInfoPeriod = {
  '24H': '24H',
  '7D': '7D',
  '30D': '30D',
  '3M': '3M',
  '6M': '6M',
  YTD: 'YTD',
  '1Y': '1Y',
} as const;
export type EnumPortfolioTrackerBalanceWalletInfoPeriod = ValueOf<
  typeof EnumPortfolioTrackerBalanceWalletInfoPeriod
>;

/** Rows of the price-change filter of the coin lists, in the order of its buttons. */
export const EnumPriceChangePeriods = {
  '24H': '24H',
  '7D': '7D',
  '30D': '30D',
  '14D': '14D',
  MTD: 'MTD',
  '3M': '3M',
  '6M': '6M',
  YTD: 'YTD',
  '1Y': '1Y',
} as const;
export type EnumPriceChangePeriods = ValueOf<typeof EnumPriceChangePeriods>;

export const PERIODS = Object.values(EnumPriceChangePeriods);

const periodCodes: Partial<Record<string, EnumPeriodGQL>> = {
  '24H': 'H24',
  '7D': 'D7',
  '14D': 'D14',
  '30D': 'D30',
  '3M': 'M3',
  '6M': 'M6',
  MTD: 'MTD',
  YTD: 'YTD',
};

/** Periods without a code of their own fall back to the year. */
export function convertEnumPeriodToGQL(period: string): EnumPeriodGQL {
  return (Object.hasOwn(periodCodes, period) && periodCodes[period]) || 'Y1';
}
