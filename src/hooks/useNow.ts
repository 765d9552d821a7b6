import { useSyncExternalStore } from 'react';

import { utcDayOf } from '@/core/format';

import { useClock } from './useClock';

const MINUTE_MS = 60_000;

/**
 * The present time, for texts that depend on it: the beginning of this minute, or of this day where that is enough. The
 * day changes at local midnight and at midnight UTC, by which unlocks and sales go.
 */
export function useNow(unit: 'minute' | 'day'): Date {
  const read = unit === 'day' ? readDay : readMinute;
  return useSyncExternalStore(useClock('minute'), read, read);
}

const readMinute = keepSame(() => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS);
const readDay = keepSame(() => Math.max(utcDayOf(Date.now()), new Date().setHours(0, 0, 0, 0)));

/** Returns the same `Date` object until the time has changed, so that it can be compared. */
function keepSame(readTime: () => number) {
  let kept = new Date(NaN);
  return () => {
    const time = readTime();
    if (time !== kept.getTime()) kept = new Date(time);
    return kept;
  };
}
