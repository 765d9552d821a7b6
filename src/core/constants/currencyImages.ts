import type { EnumCryptoCurrency, EnumFiatCurrency } from '@/core/enums';

/** The picture of each display currency, a key of the image table. */
export const FIAT_IMAGES = {
  USD: 'fiat_usd',
  EUR: 'fiat_eur',
  RUB: 'fiat_rub',
  TRY: 'fiat_try',
  VND: 'fiat_vnd',
  UAH: 'fiat_uah',
  CNY: 'fiat_cny',
  INR: 'fiat_inr',
  GBP: 'fiat_gbr',
  JPY: 'fiat_jpy',
  CAD: 'fiat_cad',
  PLN: 'fiat_pln',
  THB: 'fiat_thb',
  NGN: 'fiat_ngn',
} as const satisfies Record<EnumFiatCurrency, string>;

export const CRYPTO_IMAGES = {
  BTC: 'bitcoin',
  ETH: 'ethereum',
  USDT: 'tether',
  USDC: 'usdcoin',
} as const satisfies Record<EnumCryptoCurrency, string>;
