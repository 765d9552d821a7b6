import { formatPercent, NOT_AVAILABLE } from '@/core/format';
import { StyleGuide } from '@/theme';

/** The text of a percentage and the colour of its sign. The postfix follows an amount that is known. */
export function describePercent(amount: number | null | undefined, postfix: string, isDark: boolean) {
  const isKnown = typeof amount === 'number' && !Number.isNaN(amount);
  return {
    text: isKnown ? formatPercent(amount) + postfix : NOT_AVAILABLE,
    color: colorOf(isKnown ? amount : 0, isDark),
  };
}

function colorOf(amount: number, isDark: boolean) {
  const { palette } = StyleGuide;
  if (amount > 0) return palette.green;
  if (amount < 0) return palette.red;
  return isDark ? palette['DM_Color/Line/Secondary'] : palette['LM_Color/Line/Secondary'];
}
