import type { TTransactionFeeCurrency } from '@/core/records';

export const DOLLAR = 'united-states-dollar';

/** What a coin can be paid with or sold for: coin keys of the service, in the order in which they are offered. */
export const PORTFOLIO_MANUAL_TRANSACTION_CURRENCY = {
  'united-states-dollar': DOLLAR,
  tether: 'tether',
  usdcoin: 'usdcoin',
  'binance-usd': 'binance-usd',
  multicollateraldai: 'multicollateraldai',
  bitcoin: 'bitcoin',
  ethereum: 'ethereum',
  bnb: 'bnb',
} as const;

export type QuoteCurrency = keyof typeof PORTFOLIO_MANUAL_TRANSACTION_CURRENCY;

export const PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE: Record<QuoteCurrency, string> = {
  'united-states-dollar': 'USD',
  tether: 'USDT',
  usdcoin: 'USDC',
  'binance-usd': 'BUSD',
  multicollateraldai: 'DAI',
  bitcoin: 'BTC',
  ethereum: 'ETH',
  bnb: 'BNB',
};

export const quoteCurrencies = Object.values(PORTFOLIO_MANUAL_TRANSACTION_CURRENCY);

/** The service also lists the other side of a trade, whose quote currency is the traded coin: undefined for that. */
export const toQuoteCurrency = (coinKey: string | null | undefined) =>
  quoteCurrencies.find((currency) => currency === coinKey);

export const PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY = {
  USD: 'USD',
  PERCENT: 'PERCENT',
  BTC: 'BTC',
  ETH: 'ETH',
  BNB: 'BNB',
} as const satisfies Record<TTransactionFeeCurrency, string>;

/** The sign after an amount of each kind of fee. */
export const PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY_READABLE: Record<TTransactionFeeCurrency, string> = {
  USD: '$',
  PERCENT: '%',
  BTC: 'BTC',
  ETH: 'ETH',
  BNB: 'BNB',
};

/** In the order in which they are offered. */
export const feeCurrencies = Object.values(PORTFOLIO_MANUAL_TRANSACTION_FEE_CURRENCY);
