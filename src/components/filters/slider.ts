/** The stop of a slider that lies nearest to a place on its rail, both ends of which are stops. */
export function stopAt(place: number, railWidth: number, lastStop: number) {
  const stop = Math.round((place / railWidth) * lastStop);
  return Math.min(Math.max(stop, 0), lastStop);
}

/**
 * Which thumb a touch means: the nearest. Of two that stand together it is the one that can go where the touch points.
 */
export function chooseThumb(stops: readonly number[], touched: number, isRightward: boolean) {
  'worklet';
  const [low = 0, high] = stops;
  if (high === undefined) return 0;
  const toLow = Math.abs(touched - low);
  const toHigh = Math.abs(touched - high);
  if (toLow === toHigh) return isRightward ? 1 : 0;
  return toLow < toHigh ? 0 : 1;
}

/** The stops after one thumb was moved; it can't pass the other one. */
export function moveThumb(stops: readonly number[], thumb: number, stop: number) {
  const limit = stops[1 - thumb];
  const moved = limit === undefined ? stop : thumb === 0 ? Math.min(stop, limit) : Math.max(stop, limit);
  return stops.map((current, index) => (index === thumb ? moved : current));
}
