import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

const MOVES = ['touchmove', 'mousemove'];

/** While something in the view is held, the page must not scroll under the finger, nor the tabs turn. */
export function useKeepTouches(isHeld: () => boolean) {
  const touched = useRef<View>(null);

  const keep = useEffectEvent((event: Event) => {
    if (!isHeld()) return;
    event.preventDefault();
    event.stopPropagation();
  });
  useEffect(() => {
    const element: unknown = touched.current;
    if (!(element instanceof HTMLElement)) return;
    const listening = new AbortController();
    const options = { passive: false, signal: listening.signal };
    for (const move of MOVES) element.addEventListener(move, (event) => keep(event), options);
    return () => listening.abort();
  }, []);

  return touched;
}
