import { DedupingIntervals } from '@/core/constants';

/**
 * Whether what came or was asked for then is too old for somebody who comes back to it. A clock that has been set back
 * since doesn't tell, so that counts as old, too.
 */
export const isOld = (time: number, keepFor: number = DedupingIntervals.MEDIUM) =>
  Math.abs(Date.now() - time) > keepFor;
