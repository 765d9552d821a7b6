import { getCurrencySymbol } from '@/core/constants';
import { convertToFiatCoin, formatPrice, NOT_AVAILABLE, renderHiddenPrice } from '@/core/format';
import type { TAppCurrency } from '@/core/store';

export interface Amount {
  /** In US dollars, whatever currency is shown. A text such as "N/A" stands for an amount that nobody knows. */
  value?: number | string | null;
  /** Prints the US dollars themselves. */
  isUSD?: boolean;
  isCryptoCurrency?: boolean;
  /** Only for the price of a coin: it is exactly 1 when the coin is itself the crypto currency that is shown. */
  coin?: { symbol?: string | null } | null;
  isShowCurrencySymbol?: boolean;
  options?: {
    preSymbol?: string;
    withLetters?: boolean;
    /** Letters only for amounts above this, in the currency shown. */
    limitValueForLetters?: number;
    fractionalLength?: number;
    /** Changes nothing: the symbol is only there with `isShowCurrencySymbol`. */
    withoutSymbol?: boolean;
  };
  afterSymbol?: string;
  isHidden?: boolean;
}

/** The text of an amount in the currency that the person chose. */
export function writeAmount(
  amount: Amount,
  currencies: { fiat: TAppCurrency; crypto: TAppCurrency },
): string {
  const { isUSD, isCryptoCurrency, isShowCurrencySymbol, options = {}, afterSymbol = '', isHidden } = amount;
  const currency = isCryptoCurrency ? currencies.crypto : currencies.fiat;
  const converted = convert(amount, currency);

  const symbol = isUSD ? '$' : getCurrencySymbol(currency.symbol);
  const { preSymbol = '', withLetters, limitValueForLetters = Infinity, fractionalLength } = options;
  const text = formatPrice(converted, {
    preSymbol: isShowCurrencySymbol ? preSymbol + symbol : preSymbol,
    withLetters: withLetters || (typeof converted === 'number' && converted > limitValueForLetters),
    fractionalLength,
  });
  return renderHiddenPrice(text, Boolean(isHidden)) + afterSymbol;
}

function convert({ value = 0, isUSD, isCryptoCurrency, coin }: Amount, currency: TAppCurrency) {
  if (isUSD) return value;
  if (isCryptoCurrency && coin?.symbol === currency.symbol) return 1;
  return typeof value === 'number' ? convertToFiatCoin(currency, value) : NOT_AVAILABLE;
}
