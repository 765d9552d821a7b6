import type { LinePoint } from '../chart/chartLabels';
import type { LineSeries } from '../chart/chartSeries';

/** Stands where a coin had no price yet: below every price, and known by that. */
const NOT_YET = -0.001;

/**
 * The coin's line on the dates that it shares with the other one: those of the coin that was there first.
 * Both lines then agree in their positions, although the histories differ in length and spacing.
 */
export const fillEmptyDates = (own: LineSeries, other: LineSeries): LineSeries => ({
  price: placeOnSharedDates(own.price, other.price),
  marketCap: placeOnSharedDates(own.marketCap, other.marketCap),
});

function placeOnSharedDates(own: LinePoint[], other: LinePoint[]): LinePoint[] {
  const first = own[0];
  if (!first) return [];
  const shared = isEarlier(other, own) ? other : own;
  const placed: LinePoint[] = [];
  let nearest = 0;

  shared.forEach(({ timestamp }, position) => {
    // The first price takes the date before it when no other lies between: two loads start seconds apart.
    const next = shared[position + 1];
    if (timestamp < first.timestamp && next && next.timestamp <= first.timestamp) {
      placed.push({ timestamp, value: NOT_YET });
      return;
    }
    while (distance(own[nearest + 1], timestamp) <= distance(own[nearest], timestamp)) nearest += 1;
    const value = own[nearest]?.value;
    if (value) placed.push({ timestamp, value });
  });
  return placed;
}

const distance = (point: LinePoint | undefined, timestamp: number) =>
  point ? Math.abs(point.timestamp - timestamp) : Infinity;

/** Of two that start together, the one with more points counts as earlier, so that both sides choose alike. */
function isEarlier(line: LinePoint[], than: LinePoint[]) {
  const [start, otherStart] = [line[0]?.timestamp ?? Infinity, than[0]?.timestamp ?? Infinity];
  return start === otherStart ? line.length > than.length : start < otherStart;
}
