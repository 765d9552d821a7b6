import { useGetRAppIsFontScale } from '@/core/store';
import { Typography, TypographyTypes } from '@/theme';

/** As many letters have room in the narrowest column of any phone, as long as they don't grow. */
const SURE_FIT = 9;

/** Writes the upper line of a column. An amount that is cut off would pass for another one, so a long one shrinks. */
export function useFitAmount() {
  const sureFit = useGetRAppIsFontScale() ? 0 : SURE_FIT;
  const fitAmount = (amount: string) =>
    amount.length > sureFit ? <LongAmount>{amount}</LongAmount> : amount;
  return fitAmount;
}

function LongAmount({ children }: { children: string }) {
  return (
    <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1} adjustsFontSizeToFit>
      {children}
    </Typography>
  );
}
