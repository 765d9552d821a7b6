import { keepTogether } from '@/core/format';
import { useGetRAppCurrencyCrypto, useGetRAppCurrencyFiat } from '@/core/store';

import { writeAmount, type Amount } from './writeAmount';

/**
 * Writes amounts of US dollars in the currency that the person chose: plain texts, where a `Currency` for each amount
 * of a row would be too slow.
 */
export function useWriteAmount() {
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();

  return (
    value: number | null | undefined,
    { isHidden = false, ...options }: { isHidden?: boolean } & Amount['options'] = {},
  ) =>
    keepTogether(
      writeAmount({ value: value ?? null, isShowCurrencySymbol: true, isHidden, options }, { fiat, crypto }),
    );
}
