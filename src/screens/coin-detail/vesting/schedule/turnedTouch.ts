/** Phones tell where a turned view is touched in its own measure. */
export function turnedTouch(touch: { x: number; y: number }, _width: number) {
  'worklet';
  return touch;
}
