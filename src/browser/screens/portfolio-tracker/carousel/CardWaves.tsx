/*
 * Draws two stretched waves as inline SVG, each filled from top to bottom with a gradient chosen
 * by the card's index and the theme. The index also goes into the gradient ids, so it must differ
 * between cards on one page.
 */
import { useColors } from '@/theme';

import { getCarouselGradientColor } from '@/screens/portfolio-tracker/carousel/carouselColors';
import { HIGH_WAVE, LOW_WAVE, WAVES_BOX } from '@/screens/portfolio-tracker/carousel/wavePaths';

/** The browser draws the waves by itself. */
export function CardWaves({ index }: { index: number }) {
  const { isDark } = useColors();
  const { first, second } = getCarouselGradientColor(index, isDark);
  // Gradients share the names of the whole page.
  const id = `card-waves-${index}`;

  return (
    <svg viewBox={WAVES_BOX} preserveAspectRatio="none" style={PLACE} aria-hidden>
      <linearGradient id={`${id}-1`} x2="0" y2="1">
        <stop stopColor={first.from} />
        <stop offset="1" stopColor={first.to} />
      </linearGradient>
      <linearGradient id={`${id}-2`} x2="0" y2="1">
        <stop stopColor={second.from} />
        <stop offset="1" stopColor={second.to} stopOpacity={0} />
      </linearGradient>
      <path d={HIGH_WAVE} fill={`url(#${id}-1)`} opacity={first.opacity} />
      <path d={LOW_WAVE} fill={`url(#${id}-2)`} opacity={second.opacity} />
    </svg>
  );
}

/**
 * The box begins 10px down and is shortened by as much, so its lower edge meets the parent's: in
 * one 200px high it runs from 10 to 200.
 */
const PLACE = { position: 'absolute', top: 10, left: 0, width: '101%', height: 'calc(100% - 10px)' } as const;
