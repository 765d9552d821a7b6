import type { TRANSACTION_TYPES } from '@/core/enums';

import type { THistPrices, TImageSizes } from './shared';

type TProfit = { usd: number; percent: number };

/** The service works out every figure; money is in US dollars. */
export type TPortfolioManualHolding = {
  quantity: number;
  valueUSD: number;
  coinPrice?: { usd: number };
  profit?: TProfit;
  h24Profit?: TProfit;
  realizedProfit?: { usd: number };
  unrealizedProfit?: { usd: number };
  invested: number;
  avgBuyPrice: number;
};

export type TTransactionFeeCurrency = 'USD' | 'PERCENT' | 'BTC' | 'ETH' | 'BNB';

export type TPortfolioManualTransaction = {
  id: number;
  type: TRANSACTION_TYPES;
  /** Milliseconds. */
  date: number;
  baseCurrencyKey: string;
  /** Null on transfers, like `quoteQuantity`. */
  quoteCurrencyKey: string | null;
  baseQuantity: number;
  priceForOne: number;
  cost: number;
  feeValue: number;
  feeType: TTransactionFeeCurrency;
  note?: string;
  relatedTransaction: number | null;
};

/** What the transaction form sends. Without a portfolio's id a new portfolio takes the transaction. */
export type TPortfolioManualTransactionBody = Pick<
  TPortfolioManualTransaction,
  'type' | 'date' | 'baseCurrencyKey' | 'quoteCurrencyKey' | 'baseQuantity' | 'feeType' | 'feeValue' | 'note'
> & {
  portfolioId?: number;
  quoteQuantity: number | null;
  /** The transaction also moves the holding of its quote currency. */
  alterHoldings: boolean;
  /** 0 on a transfer marks an airdrop. */
  usdValue: number;
};

/** One transaction, read to be edited. */
export type TPortfolioManualTransactionDetail = Omit<TPortfolioManualTransactionBody, 'portfolioId'> & {
  id?: number;
};

export type TPortfolioManual = {
  id: number;
  name: string;
  color?: string;
  /** By coin key. */
  holdings?: Record<string, TPortfolioManualHolding>;
  transactions: TPortfolioManualTransaction[];
  totalProfitUSD: number;
  totalProfitPercent: number;
  totalRealizedProfit: number;
  totalUnrealizedProfit: number;
  totalInvested: number;
};

export type TPortfolioManualCoin = {
  key: string;
  name: string;
  symbol?: string;
  image?: TImageSizes;
  price?: { USD?: number };
  histPrices?: THistPrices;
};

/** Pairs of milliseconds and US dollars. */
export type TPortfolioManualChart = [number, number][];

export type TPortfolioManualChartInterval = '15m' | '1h' | '1d' | '7d';
