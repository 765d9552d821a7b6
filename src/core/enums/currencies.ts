import type { ValueOf } from './valueOf';

/** Fiat display currencies, in the order the settings list them. */
export const EnumFiatCurrency = {
  USD: 'USD',
  EUR: 'EUR',
  RUB: 'RUB',
  TRY: 'TRY',
  VND: 'VND',
  UAH: 'UAH',
  CNY: 'CNY',
  INR: 'INR',
  GBP: 'GBP',
  JPY: 'JPY',
  CAD: 'CAD',
  PLN: 'PLN',
  THB: 'THB',
  NGN: 'NGN',
} as const;
export type EnumFiatCurrency = ValueOf<typeof EnumFiatCurrency>;

/** Crypto display currencies, in the order the settings list them. */
export const EnumCryptoCurrency = {
  BTC: 'BTC',
  ETH: 'ETH',
  USDT: 'USDT',
  USDC: 'USDC',
} as const;
export type EnumCryptoCurrency = ValueOf<typeof EnumCryptoCurrency>;

/** Quote currencies of a price alert. */
export const EnumCurrency = {
  USD: 'USD',
  BTC: 'BTC',
  ETH: 'ETH',
} as const;
export type EnumCurrency = ValueOf<typeof EnumCurrency>;

/** Which display currency prices are shown in; the number is stored on the device. */
export const EnumAppCurrencyType = {
  fiat: 0,
  crypto: 1,
} as const;
export type EnumAppCurrencyType = ValueOf<typeof EnumAppCurrencyType>;
