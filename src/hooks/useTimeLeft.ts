import { useSyncExternalStore } from 'react';

import type { MaybeDate } from '@/core/format';

import { useClock } from './useClock';

const SECOND = 1000;

/**
 * The milliseconds until a moment, in whole seconds: 0 from then on, and without one. The clock alone counts, so the
 * time is right again at once when somebody comes back to the app or the screen.
 */
export function useTimeLeft(until: MaybeDate): number {
  const end = until ? new Date(until).getTime() : NaN;
  const listen = useClock('second');

  const readTimeLeft = () => {
    const left = Math.ceil((end - Date.now()) / SECOND) * SECOND;
    return left > 0 ? left : 0;
  };
  const tick = (onTick: () => void) => {
    if (readTimeLeft() === 0) return () => {};
    const stop = listen(() => {
      if (readTimeLeft() === 0) stop();
      onTick();
    });
    return stop;
  };

  return useSyncExternalStore(tick, readTimeLeft, readTimeLeft);
}
