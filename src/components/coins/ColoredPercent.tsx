import { Typography, TypographyTypes, useColors } from '@/theme';

import { describePercent } from './describePercent';

interface ColoredPercentProps {
  amount?: number | null;
  /** Follows an amount that is known, as "%" does. */
  postfix?: string;
  TypographyTypes?: TypographyTypes;
}

/** A percentage in the colour of its sign. */
export function ColoredPercent({
  amount,
  postfix = '',
  TypographyTypes: type = TypographyTypes.REGULAR12,
}: ColoredPercentProps) {
  const { text, color } = describePercent(amount, postfix, useColors());

  return (
    <Typography type={type} color={color}>
      {text}
    </Typography>
  );
}
