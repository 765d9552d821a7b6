/** A browser measures touches from the upright frame around a view, also when that is turned a quarter to the left. */
export function turnedTouch({ x, y }: { x: number; y: number }, width: number) {
  'worklet';
  return { x: width - y, y: x };
}
