import { useGetRAppCurrencyCrypto, useGetRAppCurrencyFiat } from '@/core/store';

import { writeAmount, type Amount } from './writeAmount';

/** Writes dollars in the display currency: plain texts, where a `Currency` for each amount of a row would be too dear. */
export function useWriteDollars() {
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();

  return (
    value: number | null | undefined,
    { isHidden = false, ...options }: { isHidden?: boolean } & Amount['options'] = {},
  ) => writeAmount({ value: value ?? null, isShowCurrencySymbol: true, isHidden, options }, { fiat, crypto });
}
