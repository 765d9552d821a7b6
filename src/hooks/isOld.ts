import { DedupingIntervals } from '@/core/constants';

/** Whether what came or was asked for then is too old for somebody who comes back to it. */
export const isOld = (time: number, keepFor: number = DedupingIntervals.MEDIUM) =>
  Date.now() - time > keepFor;
