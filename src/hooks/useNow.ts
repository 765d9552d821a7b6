import { useSyncExternalStore } from 'react';

import { utcDayOf } from '@/core/format';

import { useClock } from './useClock';

/**
 * The present, for whatever is written from it: the beginning of this minute, or of this day where that is enough. It is
 * another one as soon as the minute or the day is, also after a night in the background, and in another time zone.
 *
 * A day begins twice, here and in UTC, by which unlocks and sales go.
 */
export function useNow(unit: 'minute' | 'day'): Date {
  const read = unit === 'day' ? readDay : readMinute;
  return useSyncExternalStore(useClock('minute'), read, read);
}

const readMinute = keepSame(() => Math.floor(Date.now() / 60_000) * 60_000);
const readDay = keepSame(() => Math.max(utcDayOf(Date.now()), new Date().setHours(0, 0, 0, 0)));

/** All get the same date until it is another one, so that it can be compared. */
function keepSame(readTime: () => number) {
  let kept = new Date(NaN);
  let place = '';
  return () => {
    const time = readTime();
    const here = readZone();
    if (time !== kept.getTime() || here !== place) {
      kept = new Date(time);
      place = here;
    }
    return kept;
  };
}

/** The time zone by its distance from UTC in winter and in summer, which costs less than its name. */
const readZone = () => [WINTER, SUMMER].map((date) => date.getTimezoneOffset()).join();
const WINTER = new Date(Date.UTC(2026, 0, 1));
const SUMMER = new Date(Date.UTC(2026, 6, 1));
