import type { ValueOf } from './valueOf';

export const TSortDirection = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const;
export type TSortDirection = ValueOf<typeof TSortDirection>;

/** Sort keys of the coin lists. */
export const TListSort = {
  RANK: 'rank',
  NAME: 'name',
  PRICE_CHANGE: 'priceChange',
  MARKET_CAP: 'marketCap',
  ATH_DATE: 'athDate',
  ATL_DATE: 'atlDate',
} as const;
export type TListSort = ValueOf<typeof TListSort>;

/** Choices of the sort sheet of the coin tables. */
export const TWatchListSort = {
  NAME: 'name',
  PRICE_CHANGE: 'priceChange',
  MARKET_CAP: 'marketCap',
} as const;
export type TWatchListSort = ValueOf<typeof TWatchListSort>;

/** Whether a record must match any or all of the chosen items of a filter. */
export const EnumConditions = {
  or: 'or',
  and: 'and',
} as const;
export type EnumConditions = ValueOf<typeof EnumConditions>;

export const COINS_LIST_MODE = {
  all: 'all',
  gainers: 'gainers',
  losers: 'losers',
  ath: 'ath',
  atl: 'atl',
} as const;
export type COINS_LIST_MODE = ValueOf<typeof COINS_LIST_MODE>;

/** The coin list a toolbar or a filter screen works on. */
export const EnumCoinsList = {
  ALL_COINS: 'ALL_COINS',
  CATEGORIES: 'CATEGORIES',
  GAINERS: 'GAINERS',
  LOSERS: 'LOSERS',
  NEW_ATH: 'NEW_ATH',
  NEW_ATL: 'NEW_ATL',
} as const;
export type EnumCoinsList = ValueOf<typeof EnumCoinsList>;

/** What the third column of a coin row shows: market cap and volume, or the highest or lowest price. */
export const EnumTypePrice = {
  default: 'default',
  ath: 'ath',
  atl: 'atl',
} as const;
export type EnumTypePrice = ValueOf<typeof EnumTypePrice>;
