/** How long a swipe would run on if nothing held it, in seconds. */
const GLIDE = 0.5;
const TRAIL_MS = 50;
const FRAME_MS = 16;

interface Swipe {
  /** The card that was in sight when it began. */
  from: number;
  /** Where it let go, in cards. */
  position: number;
  /** In cards a second. */
  speed: number;
  count: number;
  /** It may run over several cards. */
  isLong: boolean;
}

/** The card on which a swipe comes to rest. */
export function swipeTarget({ from, position, speed, count, isLong }: Swipe) {
  'worklet';
  const target = Math.round(position + speed * GLIDE);
  const reach = isLong ? count : 1;
  return Math.max(0, from - reach, Math.min(count - 1, from + reach, target));
}

/** Where a swipe was at a moment. */
export function noteMoment(position: number) {
  'worklet';
  return { position, time: Date.now() };
}

type Moment = ReturnType<typeof noteMoment>;

/** The moments by which the speed is told: some time ago, and a little later. */
export type Trail = readonly [earlier: Moment, later: Moment];

export function followSwipe(trail: Trail, position: number): Trail {
  'worklet';
  const now = noteMoment(position);
  return now.time - trail[1].time > TRAIL_MS ? [trail[1], now] : trail;
}

/** In cards a second. The gesture's own speed is 0 whenever a busy browser reports too few moves. */
export function speedOf([earlier]: Trail, position: number) {
  'worklet';
  const now = noteMoment(position);
  return ((now.position - earlier.position) * 1000) / Math.max(FRAME_MS, now.time - earlier.time);
}
