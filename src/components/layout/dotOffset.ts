/**
 * How far the carousel stands from the page of a dot: 0 on the page, -1 a page or more before it, 1 a page or
 * more after it. After the last page comes the first one again.
 */
export function dotOffset(progress: number, index: number, length: number) {
  'worklet';
  const isWrapping = index === 0 && progress > length - 1;
  const page = isWrapping ? length : index;
  return Math.min(1, Math.max(-1, progress - page));
}
