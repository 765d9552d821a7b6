import { useGetRAppCurrencyCrypto, useGetRAppCurrencyFiat } from '@/core/store';
import { Typography, TypographyTypes, type TypographyProps } from '@/theme';

import { writeAmount, type Amount } from './writeAmount';

interface CurrencyProps extends Amount, Omit<TypographyProps, 'type' | 'children'> {
  type?: TypographyTypes;
}

/** An amount of US dollars, shown in the currency that the person chose. */
export function Currency({
  value,
  isUSD,
  isCryptoCurrency,
  coin,
  isShowCurrencySymbol,
  options,
  afterSymbol,
  isHidden,
  type = TypographyTypes.REGULAR14,
  ...textProps
}: CurrencyProps) {
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();

  return (
    <Typography type={type} {...textProps}>
      {writeAmount(
        { value, isUSD, isCryptoCurrency, coin, isShowCurrencySymbol, options, afterSymbol, isHidden },
        { fiat, crypto },
      )}
    </Typography>
  );
}
