import type { ValueOf } from './valueOf';

/** Holdings entered by hand, or tracked wallets. */
export const EnumPortfolioType = {
  manual: 0,
  tracker: 1,
} as const;
export type EnumPortfolioType = ValueOf<typeof EnumPortfolioType>;

export const TRANSACTION_TYPES = {
  TRANSFER_IN: 'TRANSFER_IN',
  TRANSFER_OUT: 'TRANSFER_OUT',
  BUY: 'BUY',
  SELL: 'SELL',
} as const;
export type TRANSACTION_TYPES = ValueOf<typeof TRANSACTION_TYPES>;

export const TRACKER_TRANSACTION_TYPES = {
  SENT: 'SENT',
  RECEIVED: 'RECEIVED',
} as const;
export type TRACKER_TRANSACTION_TYPES = ValueOf<typeof TRACKER_TRANSACTION_TYPES>;

export const EnumWatchListDisplayMethods = {
  chartStandard: 'chartStandard',
  chartCompact: 'chartCompact',
  table: 'table',
} as const;
export type EnumWatchListDisplayMethods = ValueOf<typeof EnumWatchListDisplayMethods>;
