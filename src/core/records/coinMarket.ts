import type { TSortDirection } from '@/core/enums';

import type { TNumeric } from './shared';

/** The whole chart of a coin; `dates` are milliseconds, and the three lists are equally long. */
export type TCoinChartHistory = { dates: number[]; USD: number[]; marketCap: number[] };

/** `start` and `end` are UTC texts "YYYY-MM-DD HH:MM:SS". */
export type TCoinCandle = {
  start: string;
  end: string;
  open: number;
  high: number;
  low: number;
  close: number;
};

export type TOpenClose = { openUSD: number; closeUSD: number; isFull?: boolean };

export type TCoinQuarters = {
  year: number;
  q1?: TOpenClose;
  q2?: TOpenClose;
  q3?: TOpenClose;
  q4?: TOpenClose;
};

export type TCoinYear = { openUSD: number; closeUSD: number; highUSD: number; lowUSD: number };

export type TCoinDetailAnalytics = {
  quarterlyHistory?: TCoinQuarters[];
  /** By year, then by month number from 1 to 12. */
  monthlyHistory?: Record<string, { months?: Record<string, TOpenClose> }>;
  /** Each entry has one key, the year. */
  yearlyHistory?: Record<string, TCoinYear>[];
};

/** A market of a coin: one trading pair on one exchange. */
export type TCoinTicker = {
  id: number;
  exchange?: { name: string; icon?: string };
  baseSymbol: string;
  quoteSymbol: string;
  last?: TNumeric;
  lastUSD?: TNumeric;
  volumeUSD?: TNumeric;
  changePercent?: TNumeric;
  high?: TNumeric;
  low?: TNumeric;
  spread?: TNumeric;
  url?: string;
};

export type TCoinTickersPage = { data: TCoinTicker[]; total: number };

export type TCoinTickerFilters = {
  exchanges: { key: string; name: string }[];
  quoteCoins: { key: string; symbol: string }[];
};

/** One hourly point of the summed market of a set of coins; `time` is in milliseconds. */
export type TMarketCapAndVolumePoint = { time: number; marketCap: number; volume24h: number };

export type TCoinTickersQuery = {
  type: 'spot' | 'futures';
  exchangeTypes?: 'dex' | 'cex';
  limit?: number;
  offset?: number;
  sortBy?: 'exchangeName' | 'volumeUSD' | 'changePercent';
  sortDirection?: TSortDirection;
  spreadPercentFrom?: number;
  spreadPercentTo?: number;
  volumeUSD24hFrom?: number;
  volumeUSD24hTo?: number;
  quoteCoinKeys?: string[];
  exchangeKeys?: string[];
};
