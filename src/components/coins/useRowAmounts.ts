import { getPrice, NOT_AVAILABLE } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import {
  useGetIsRAppCurrencyTypeCrypto,
  useGetRAppCurrencyCrypto,
  useGetRAppCurrencyFiat,
} from '@/core/store';
import { useColors } from '@/theme';

import { writeAmount, type Amount } from './writeAmount';

type Dollars = number | null | undefined;

/** The amounts of a coin's row as plain texts in the display currency: a `Currency` for each would be too slow. */
export function useRowAmounts() {
  const isCryptoCurrency = useGetIsRAppCurrencyTypeCrypto();
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();
  const { quietText } = useColors();

  const write = (value: Dollars, amount: Amount) =>
    writeAmount(
      { ...amount, value: value ?? NOT_AVAILABLE, isCryptoCurrency, isShowCurrencySymbol: true },
      { fiat, crypto },
    );
  const abridge = (value: Dollars) => write(value, { options: { withLetters: true } });

  return {
    abridge,
    writePrice: (coin: TCoinListItem) => write(getPrice(coin) || undefined, { coin }),
    /** The right column of most tables. */
    writeMarket: (marketCap: Dollars, volume: Dollars) => ({
      text1: abridge(marketCap),
      text2: abridge(volume),
      color2: quietText,
    }),
  };
}
