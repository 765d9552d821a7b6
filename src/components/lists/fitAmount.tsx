import { Typography, TypographyTypes, useColors } from '@/theme';

/** As many letters have room in the narrowest column of any phone. */
const SURE_FIT = 9;

/** The upper line of a column. An amount that is cut off would pass for another one, so a long one shrinks. */
export const fitAmount = (amount: string) =>
  amount.length > SURE_FIT ? <LongAmount>{amount}</LongAmount> : amount;

function LongAmount({ children }: { children: string }) {
  return (
    <Typography
      type={TypographyTypes.SEMIBOLD14}
      color={useColors().text}
      numberOfLines={1}
      adjustsFontSizeToFit
    >
      {children}
    </Typography>
  );
}
