import { useWindowDimensions } from 'react-native';

import { calcFractionalLength, formatPrice, writeGrouped, writeWithLetter } from '@/core/format';
import { useTextScale } from '@/theme';

/** How far the values stand from the edge of the screen. */
export const EDGE = 16;

// As the small type draws them, with the widest digits.
const DIGIT = 7;
const GAP = 12;

/** A value at the edge of a chart. Large ones are short, small ones keep the digits that count. */
export function writeValue(value: number, preSymbol?: string, decimals?: number) {
  const shown = Math.max(value, 0);
  const fractionalLength = shown < 1 ? calcFractionalLength(shown) : decimals;
  return formatPrice(shown, { preSymbol, withLetters: shown > MOST_IN_FULL, fractionalLength });
}

const MOST_IN_FULL = 100_000;
const MOST_EXTRA = 5;

/** The values at an edge, with as many digits as tell one line from the next. */
export function writeValues(values: readonly number[]): string[] {
  const distinct = new Set(values.map((value) => Math.max(value, 0))).size;
  const usual = calcFractionalLength(Math.max(...values));
  const write = (value: number, decimals: number) =>
    value > MOST_IN_FULL ? writeWithLetter(value, decimals) : writeGrouped(Math.max(value, 0), decimals);

  let texts = values.map((value) => writeValue(value));
  for (let extra = 1; countReadings(texts) < distinct && extra <= MOST_EXTRA; extra += 1) {
    texts = values.map((value) => write(value, usual + extra));
  }
  return texts;
}

/** 1.00 and 1.000 read alike. */
const countReadings = (texts: readonly string[]) =>
  new Set(texts.map((text) => text.replace(/(\.\d*?)0+$/, '$1'))).size;

/** The strip at the edge that belongs to the values; the line ends before it. */
export function useWidthOfValues(values: readonly number[]) {
  const { width } = useWindowDimensions();
  const longest = Math.max(...writeValues(values).map(({ length }) => length));
  // Between two strips that met, with the largest text of an iPhone, the lines would run backwards.
  return Math.min(EDGE + longest * DIGIT * useTextScale() + GAP, width * 0.4);
}
