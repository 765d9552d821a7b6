import type { CoinType } from '@/core/enums';

/** Bounds of a range filter; an absent bound is open. */
export type TRange = { from?: number; to?: number };

/** Filter of the coins of one category or tag. */
export type TCoinsCategoriesFilter = {
  platform: number[];
  type: CoinType | null;
  exchange: number[];
  notTradingExchanges: number[];
  marketCap: TRange;
  rank: TRange;
  supply: TRange;
  supplyPercent: TRange;
  volume24h: TRange;
  fdmc: TRange;
  categories: number[];
  tags: number[];
  funds: number[];
  /** True asks for coins that match all chosen items of the list, false for any of them. */
  strictOptions: {
    platform: boolean;
    funds: boolean;
    tags: boolean;
    exchange: boolean;
    mergedTagsCategories: boolean;
    notTradingOn: boolean;
  };
  customDate: TRange;
};

export const initFilterParam: TRange = { from: undefined, to: undefined };

export const initFilterList: TCoinsCategoriesFilter = {
  platform: [],
  type: null,
  exchange: [],
  notTradingExchanges: [],
  marketCap: initFilterParam,
  rank: initFilterParam,
  supply: initFilterParam,
  supplyPercent: initFilterParam,
  volume24h: initFilterParam,
  fdmc: initFilterParam,
  categories: [],
  tags: [],
  funds: [],
  strictOptions: {
    platform: false,
    funds: false,
    tags: false,
    exchange: false,
    mergedTagsCategories: false,
    notTradingOn: false,
  },
  customDate: initFilterParam,
};
