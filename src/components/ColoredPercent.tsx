/*
 * Shows a percentage in green above zero, in red below it, and in a neutral line colour at zero or
 * when the amount is unknown.
 */
import { useGetRAppSchemaIsDark } from '@/core/store';
import { formatPercent, NOT_AVAILABLE } from '@/core/format';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface ColoredPercentProps {
  amount?: number | null;
  /** Follows an amount that is known, as "%" does. */
  postfix?: string;
  /**
   * Shares its name with the enum, so the component renames it to `type` to keep the enum within
   * reach for the default.
   */
  TypographyTypes?: TypographyTypes;
}

/** A percentage in the colour of its sign. */
export function ColoredPercent({
  amount,
  postfix = '',
  TypographyTypes: type = TypographyTypes.REGULAR12,
}: ColoredPercentProps) {
  const isDark = useGetRAppSchemaIsDark();
  // NaN is of type number too and has to be ruled out by itself.
  const isKnown = typeof amount === 'number' && !Number.isNaN(amount);

  return (
    <Typography type={type} color={colorOf(isKnown ? amount : 0, isDark)}>
      {isKnown ? formatPercent(amount) + postfix : NOT_AVAILABLE}
    </Typography>
  );
}

/**
 * Judges the raw amount, not the formatted text: 0.001 is already green.
 */
function colorOf(amount: number, isDark: boolean) {
  const { palette } = StyleGuide;
  if (amount > 0) return palette.green;
  if (amount < 0) return palette.red;
  return isDark ? palette['DM_Color/Line/Secondary'] : palette['LM_Color/Line/Secondary'];
}
