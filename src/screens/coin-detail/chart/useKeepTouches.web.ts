import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

const MOVES = ['touchmove', 'mousemove'];

/** While the cursor is held, the page must not scroll under the finger, nor the tabs turn. */
export function useKeepTouches(heldPoint: SharedValue<number>) {
  const touched = useRef<View>(null);

  useEffect(() => {
    const element: unknown = touched.current;
    if (!(element instanceof HTMLElement)) return;

    const keep = (event: Event) => {
      if (heldPoint.get() < 0) return;
      event.preventDefault();
      event.stopPropagation();
    };
    MOVES.forEach((move) => element.addEventListener(move, keep, { passive: false }));
    return () => MOVES.forEach((move) => element.removeEventListener(move, keep));
  }, [heldPoint]);

  return touched;
}
