import type {
  COINS_LIST_MODE,
  CoinLifeCycle,
  EnumPeriod,
  TCoinType,
  TListSort,
  TSortDirection,
} from '@/core/enums';

import type { TCurrencyAmounts, TDateText, THistPrices, TImageSizes } from './shared';

/**
 * A coin in any of the service's lists. The lists differ in which fields they fill: the paged list sends `icon`,
 * `percentChange` and a volume in US dollars, the others `image`, `histPrices` and a volume in units of the coin.
 */
export type TCoinListItem = {
  key: string;
  name: string;
  symbol?: string;
  icon?: string;
  image?: string | TImageSizes;
  rank?: number;
  price?: TCurrencyAmounts | TCoinPriceEntry[];
  percentChange?: number;
  marketCap?: number;
  fullyDilutedMarketCap?: number;
  volume24h?: number;
  availableSupply?: number;
  athData?: { date?: TDateText; USD?: number };
  atlData?: { dateUSD?: TDateText; USD?: number };
  histPrices?: THistPrices;
  historicalPrices?: { period: string; price: TCurrencyAmounts }[];
  changePercent?: number | { period: string; changePercent: number }[];
  category?: string;
  type?: TCoinType;
  lifeCycle?: CoinLifeCycle;
  athPrice?: TCurrencyAmounts;
  initialMarketCap?: number;
};

type TCoinPriceEntry = { currency: string; value: number };

/** A page of the paged coin list; `count` is the number of coins that match over all pages. */
export type TCoinsListPage = { data: TCoinListItem[]; meta: { count: number } };

/** An entry of the whole market's compact list; `price` is in US dollars. */
export type TCompactCoin = {
  key: string;
  name: string;
  symbol?: string;
  icon?: string;
  rank: number;
  price: number;
  tokenAddresses?: string[];
};

export type TFiatCoin = { key: string; name: string; symbol: string; price: { USD: number }; type: 'fiat' };

/** A blockchain that coins live on as tokens. */
export type TTokenPlatform = { id: number; name: string; tokenPlatformName?: string; images?: TImageSizes };

export type TCoinTag = { id: number; name: string; slug: string; isFund?: boolean };

export type TCoinCategory = { id: number; name: string; slug: string };

/** A category or a tag with the figures of its coins. */
export type TCoinCategorySummary = {
  slug: string;
  name: string;
  marketCap: number;
  avgPriceChange: Partial<Record<EnumPeriod, number>>;
  rankedCoins?: { key: string; iconUrl: string }[];
};

export type TExchange = { id: number; name: string };

export type TFundRef = {
  id: number;
  name: string;
  slug: string;
  category?: TCoinCategory;
  images?: TImageSizes;
};

export type TEcosystem = { key: string; name: string };

/** Prices by coin key, the oldest first. */
export type TCoinsHistoricalPrices = Record<string, { prices: number[] }>;

/** The question for a page of the coin list; the filter fields come on top. */
export type TCoinsListQuery = {
  mode: COINS_LIST_MODE;
  /** From 1. */
  page: number;
  count: number;
  orderBy?: TListSort;
  orderDirection?: TSortDirection;
  period?: EnumPeriod;
  [filter: string]: string | number | undefined;
};
