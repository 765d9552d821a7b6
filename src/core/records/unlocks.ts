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
  nextUnlockPercent: number | null;
  nextUnlocks: { tokens: number }[];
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
