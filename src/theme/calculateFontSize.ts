import { Dimensions } from 'react-native';

const NARROW_BELOW = 340;
const SMALLEST_SCALED = 10;

// Read once: turning the phone or resizing the window later changes no text size.
const windowWidth = Dimensions.get('window').width;

/** Sizes shrink on narrow windows, except those that would become too small to read. */
export function calculateFontSize(size: number) {
  if (windowWidth >= NARROW_BELOW) return size;

  const scaled = Math.round(size * ((windowWidth / NARROW_BELOW) * 0.9));
  return scaled < SMALLEST_SCALED ? size : scaled;
}
