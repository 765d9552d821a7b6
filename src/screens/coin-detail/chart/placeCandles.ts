import { scaleHeights, type ChartBox, type ChartPlot } from '@/components/chart/placePoints';

import type { Candle } from './chartLabels';

/** Room between two candles. */
const GAP = 1;

/** Where the candles stand, and the drawing commands of those that rose and of those that fell. */
export function placeCandles(candles: readonly Candle[], box: ChartBox) {
  const { left: start = 0, right = 0 } = box;
  const step = candles.length ? (box.width - start - right) / candles.length : 0;
  const toHeight = scaleHeights(
    {
      min: Math.min(...candles.map(({ low }) => low)),
      max: Math.max(...candles.map(({ high }) => high)),
    },
    box,
  );
  const plot: ChartPlot = {
    width: box.width,
    height: box.height,
    start: start + step / 2,
    step,
    heights: candles.map(({ close }) => toHeight(close)),
  };

  let rising = '';
  let falling = '';
  candles.forEach(({ open, high, low, close }, index) => {
    const left = start + index * step + GAP / 2;
    const middle = left + (step - GAP) / 2;
    const top = toHeight(Math.max(open, close));
    // A candle that closes where it opened is still a line.
    const bottom = Math.max(toHeight(Math.min(open, close)), top + 1);
    const candle =
      `M${left} ${top}H${left + step - GAP}V${bottom}H${left}Z` +
      `M${middle - 0.5} ${toHeight(high)}h1V${toHeight(low)}h-1Z`;
    if (close < open) falling += candle;
    else rising += candle;
  });
  return { plot, rising, falling };
}
