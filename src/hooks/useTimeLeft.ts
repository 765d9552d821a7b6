import { useSyncExternalStore } from 'react';

import type { DateValue } from '@/core/format';

import { useIsScreenShown } from './useIsScreenShown';

const SECOND = 1000;

/**
 * The milliseconds until a moment, in whole seconds: 0 from then on, and without one. The clock alone counts, so the
 * time is right again at once when somebody comes back to the app or the screen.
 */
export function useTimeLeft(until: DateValue | null | undefined): number {
  const isShown = useIsScreenShown();
  const end = until ? new Date(until).getTime() : NaN;

  const readTimeLeft = () => {
    const left = Math.ceil((end - Date.now()) / SECOND) * SECOND;
    return left > 0 ? left : 0;
  };
  const tick = (onTick: () => void) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Each tick waits for the end of its second: a clock that ticks by itself drifts away from it.
    const wait = () => {
      const left = end - Date.now();
      if (left > 0 && isShown) timer = setTimeout(turn, left % SECOND || SECOND);
    };
    const turn = () => {
      onTick();
      wait();
    };
    wait();
    return () => clearTimeout(timer);
  };

  return useSyncExternalStore(tick, readTimeLeft, readTimeLeft);
}
