import { formatPercent, NOT_AVAILABLE } from '@/core/format';
import { type Colors, StyleGuide } from '@/theme';

/** The text of a percentage and the colour of the sign that it shows. The postfix follows an amount that is known. */
export function describePercent(amount: number | null | undefined, postfix: string, colors: Colors) {
  const isKnown = typeof amount === 'number' && !Number.isNaN(amount);
  const shown = isKnown ? formatPercent(amount) : 0;
  return { text: isKnown ? shown + postfix : NOT_AVAILABLE, color: colorOf(shown, colors) };
}

function colorOf(amount: number, { quietText }: Colors) {
  const { palette } = StyleGuide;
  if (amount > 0) return palette.green;
  if (amount < 0) return palette.red;
  return quietText;
}
