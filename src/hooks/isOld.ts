import { DedupingIntervals } from '@/core/constants';

/**
 * Whether data from this time is too old for somebody who comes back to it. A time far in the future counts as old,
 * too: the clock has been set back since.
 */
export const isOld = (time: number, keepFor: number = DedupingIntervals.MEDIUM) =>
  Math.abs(Date.now() - time) > keepFor;
