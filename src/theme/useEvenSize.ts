import { StyleGuide } from './StyleGuide';
import type { TypographyTypes } from './TypographyTypes';
import { useTextScale } from './useTextScale';

/** How wide a letter is, as a share of its font size. */
const LETTER_WIDTH = 0.62;

/** The size of texts that stand side by side: as large as the longest has room for, and the same for all. */
export function useEvenSize(type: TypographyTypes, room: number, letters: number) {
  const { fontSize = 0 } = StyleGuide.typography[type];
  return Math.min(fontSize, room / (letters * LETTER_WIDTH * useTextScale()));
}
