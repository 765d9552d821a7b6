import { calcFractionalLength, formatPrice } from '@/core/format';

/** How far the values stand from the edge of the screen. */
export const EDGE = 16;

// As the small type draws them, with the widest digits.
const DIGIT = 7;
const GAP = 12;

/** A value at the edge of a chart. Large ones are short, small ones keep the digits that tell them apart. */
export function writeValue(value: number, preSymbol?: string) {
  const shown = Math.max(value, 0);
  const fractionalLength = shown < 1 ? calcFractionalLength(shown) : undefined;
  return formatPrice(shown, { preSymbol, withLetters: shown > 100_000, fractionalLength });
}

/** The strip at the edge that belongs to the values; the line ends before it. */
export const widthOfValues = (values: readonly number[]) =>
  EDGE + DIGIT * Math.max(...values.map((value) => writeValue(value).length)) + GAP;
