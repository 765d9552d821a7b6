import { useSyncExternalStore } from 'react';

import { utcDayOf, type DateValue } from '@/core/format';

import { useClock } from './useClock';

const MINUTE_MS = 60_000;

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

/**
 * Reads the date of a moment, to be written in the time zone of the device: another function after a flight, so that
 * what was written before it is written anew.
 */
export const useReadDate = (): ReadDate => useSyncExternalStore(useClock('minute'), findReader, findReader);

export type ReadDate = (value: DateValue | null | undefined) => Date;

let here: { zone: string; read: ReadDate } | undefined;

// Phones know of a flight only from their next start on: Hermes keeps the zone that it has begun with until it is told of
// another one, and React Native doesn't tell it yet.
function findReader(): ReadDate {
  // By its distance from UTC in winter and in summer, which costs less than the name of the zone.
  const zone = [WINTER, SUMMER].map((date) => date.getTimezoneOffset()).join();
  if (here?.zone !== zone) here = { zone, read: (value) => new Date(value || NaN) };
  return here.read;
}
const WINTER = new Date(Date.UTC(2026, 0, 1));
const SUMMER = new Date(Date.UTC(2026, 6, 1));

const readMinute = keepSame(() => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS);
const readDay = keepSame(() => Math.max(utcDayOf(Date.now()), new Date().setHours(0, 0, 0, 0)));

/** All get the same date until it is another one, so that it can be compared. */
function keepSame(readTime: () => number) {
  let kept = new Date(NaN);
  let reader: ReadDate | undefined;
  return () => {
    const time = readTime();
    if (time !== kept.getTime() || reader !== findReader()) {
      kept = new Date(time);
      reader = findReader();
    }
    return kept;
  };
}
