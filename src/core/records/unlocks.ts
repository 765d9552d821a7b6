import type { TokenUnlockListSortValue, TSortDirection } from '@/core/enums';

import type { TDateText, TKeyOption } from './shared';

/** The next unlock of a coin, with the split of its supply. */
export type TTokenUnlock = {
  key: string;
  name: string;
  symbol: string;
  image?: string;
  price?: number;
  date: TDateText | number;
  /** Percent of the market cap. */
  nextUnlockPercent?: number;
  nextUnlocks?: { tokens: number }[];
  unlockedTokens: number;
  lockedTokens: number;
  unlockedTokensPercent: number;
  lockedTokensPercent: number;
};

export type TOfferedRange = { from: number; to: number };

export type TTokenUnlockFilterOptions = {
  marketCap: TOfferedRange;
  fdv: TOfferedRange;
  circulatingSupply: TOfferedRange;
  volume24h: TOfferedRange;
  tradingOn: TKeyOption[];
  blockchains: TKeyOption[];
  categories: TKeyOption[];
  tags: TKeyOption[];
  ecosystems: TKeyOption[];
};

/** The question for a page of the unlocks; the set fields of the list's filter come on top. */
export type TConsolidatedVestingBody = {
  skip: number;
  limit: number;
  enableSmallUnlocks?: boolean;
  coins?: string[];
  /** Only the coins of the user's watchlists. */
  watchlistCoins?: boolean;
  sortingColumn?: TokenUnlockListSortValue;
  sortingDirection?: TSortDirection;
  [filter: string]: unknown;
};
