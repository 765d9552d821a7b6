/**
 * How far a slide stands from the middle, in slides: negative to the left, positive to the right. The slides lie in
 * a ring, and `progress` counts on over the rounds.
 */
export function slideOffset(progress: number, index: number, count: number) {
  'worklet';
  const half = count / 2;
  const turned = (index - progress + half) % count;
  return (turned < 0 ? turned + count : turned) - half;
}
