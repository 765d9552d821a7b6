import { formatPercent, NOT_AVAILABLE } from '@/core/format';
import { type Colors, StyleGuide } from '@/theme';

/** The text of a percentage and the colour of its sign. The postfix follows an amount that is known. */
export function describePercent(amount: number | null | undefined, postfix: string, colors: Colors) {
  const isKnown = typeof amount === 'number' && !Number.isNaN(amount);
  return {
    text: isKnown ? formatPercent(amount) + postfix : NOT_AVAILABLE,
    color: colorOf(isKnown ? amount : 0, colors),
  };
}

function colorOf(amount: number, { quietText }: Colors) {
  const { palette } = StyleGuide;
  if (amount > 0) return palette.green;
  if (amount < 0) return palette.red;
  return quietText;
}
