import { useDeferredValue, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A stretch of something that scrolls, in points from its beginning. */
export type Sight = { from: number; to: number };

/**
 * What somebody sees of a long row or page: only that has to be drawn. It moves on in steps, so that scrolling rarely
 * draws anything anew.
 */
export function useInSight(axis: 'x' | 'y', step: number, length: number, start = 0) {
  const [from, setFrom] = useState(Math.floor(start / step));
  const [to, setTo] = useState(Math.ceil(start / step));

  const moveTo = (place: number) => {
    setFrom(Math.floor(place / step));
    setTo(Math.ceil(place / step));
  };
  const onScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) =>
    moveTo(contentOffset[axis]);
  const sight: Sight = { from: from * step, to: to * step + length };
  return { sight, moveTo, onScroll };
}

/** What is drawn: a little more than is seen, to both sides. The first drawing does without, and comes sooner. */
export function useDrawn({ from, to }: Sight, ahead: number): Sight {
  const more = useDeferredValue(ahead, 0);
  return { from: from - more, to: to + more };
}

/** The part of a list of equal items that lies in sight. */
export function itemsInSight({ from, to }: Sight, size: number, count: number) {
  const first = Math.min(count, Math.max(0, Math.floor(from / size)));
  return { first, last: Math.max(first, Math.min(count, Math.ceil(to / size))) };
}
