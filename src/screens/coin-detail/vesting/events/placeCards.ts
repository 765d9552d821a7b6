import type { Sight } from '@/hooks/useInSight';

/** Which cards of a column lie in sight, and the room that those above and below them take. */
export function placeCards(heights: readonly number[], { from, to }: Sight) {
  let end = 0;
  const ends = heights.map((height) => (end += height));
  const first = ends.filter((bottom) => bottom <= from).length;
  const last = Math.min(heights.length, ends.filter((bottom) => bottom < to).length + 1);
  return { first, last, before: ends[first - 1] ?? 0, after: end - (ends[last - 1] ?? 0) };
}
