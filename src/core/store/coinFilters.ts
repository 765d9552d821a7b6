import { EnumConditions, EnumPriceChangePeriods, PERIODS } from '@/core/enums';
import type { CoinType } from '@/core/enums';

import { initFilterParam } from './filterValues';
import type { TRange } from './filterValues';

/** Bounds of the price change over one period, as the user typed them. */
export type TPriceChangeRow = { period: EnumPriceChangePeriods; from: string; to: string };

export type TPriceChangePeriods = Record<EnumPriceChangePeriods, TPriceChangeRow>;

/** Filter of the paged coin lists. Ids are kept as texts. */
export type TCoinsListFilter = {
  marketCap: TRange;
  fullyDilutedMarketCap: TRange;
  circularSupply: TRange;
  volume: TRange;
  priceChange: { periods: TPriceChangePeriods; priceChangePeriods: EnumPriceChangePeriods[] };
  tradings: string[];
  blockchain: string[];
  ecosystems: string[];
  categories: string[];
  tags: string[];
  funds: string[];
  conditions: Record<
    'tradings' | 'blockchain' | 'categories' | 'tags' | 'funds' | 'ecosystems',
    EnumConditions
  >;
};

/** Filter of the coins of one category or tag. */
export type TCoinsCategoriesFilter = {
  platform: number[];
  /** Null stands for all types. */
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
  strictOptions: Record<
    'platform' | 'funds' | 'tags' | 'exchange' | 'mergedTagsCategories' | 'notTradingOn',
    boolean
  >;
  customDate: TRange;
};

const emptyRow = (period: EnumPriceChangePeriods): TPriceChangeRow => ({ period, from: '', to: '' });

export const COIN_LIST_FILTER_DEFAULT_PRICE_CHANGE_VALUE: TPriceChangePeriods = {
  '24H': emptyRow('24H'),
  '7D': emptyRow('7D'),
  '30D': emptyRow('30D'),
  '14D': emptyRow('14D'),
  MTD: emptyRow('MTD'),
  '3M': emptyRow('3M'),
  '6M': emptyRow('6M'),
  YTD: emptyRow('YTD'),
  '1Y': emptyRow('1Y'),
};

export const initialFilter: TCoinsListFilter = {
  marketCap: initFilterParam,
  fullyDilutedMarketCap: initFilterParam,
  circularSupply: initFilterParam,
  volume: initFilterParam,
  priceChange: {
    periods: COIN_LIST_FILTER_DEFAULT_PRICE_CHANGE_VALUE,
    priceChangePeriods: PERIODS.slice(0, 3),
  },
  tradings: [],
  blockchain: [],
  ecosystems: [],
  categories: [],
  tags: [],
  funds: [],
  conditions: {
    tradings: EnumConditions.or,
    blockchain: EnumConditions.or,
    categories: EnumConditions.or,
    tags: EnumConditions.or,
    funds: EnumConditions.or,
    ecosystems: EnumConditions.or,
  },
};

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

export const initialCoinsCategoriesFilter = initFilterList;
