import { writeAmount, type Amount } from '@/components/coins/writeAmount';
import { formatPrice, NOT_AVAILABLE } from '@/core/format';
import { useGetRAppCurrencyCrypto, useGetRAppCurrencyFiat } from '@/core/store';

import type { readTicker } from './readTicker';

/** How prices are shown: in the other coin of a pair, or in the currency that the person chose. */
export const CoinDetailMarketsPriceMode = { TICKER: 0, CURRENCY: 1 } as const;

/** The figures of a market as texts. */
export function useTickerTexts(isShowTicker: boolean) {
  const currencies = { fiat: useGetRAppCurrencyFiat(), crypto: useGetRAppCurrencyCrypto() };
  const writeMoney = (value: number | undefined, amount?: Amount) =>
    writeAmount({ ...amount, value: value ?? NOT_AVAILABLE }, currencies);

  return {
    writePrice: ({ last, lastUSD, symbol }: ReturnType<typeof readTicker>) =>
      isShowTicker
        ? formatPrice(last, { withLetters: true, preSymbol: symbol })
        : writeMoney(lastUSD, { isShowCurrencySymbol: true }),
    /** The highest or lowest price, beside others in the same currency. */
    writeExtreme: (price: number | undefined, { toUSD }: ReturnType<typeof readTicker>) =>
      isShowTicker ? formatPrice(price) : writeMoney(toUSD(price)),
    writeVolume: (volumeUSD: number, withLetters: boolean) =>
      writeMoney(volumeUSD, { isShowCurrencySymbol: true, options: { withLetters } }),
  };
}
