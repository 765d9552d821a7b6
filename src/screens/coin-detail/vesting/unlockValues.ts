import { DAY_MS, utcDayOf, type UtcDay } from '@/core/format';
import type { TVestingAllocation, TVestingBatch } from '@/core/records';

import type { VestingAllocation } from './vestingModel';

/** A number of tokens, and their percent of the supply. */
type TUnlockValues = { absoluteValue: number; relativeValue: number };

/** The next day on which tokens are released, with what each allocation releases then. */
export type TNextUnlockData = { day: UtcDay; batchesWithSummary: (TUnlockValues & { name: string })[] };

type TDistributionSegment = TUnlockValues & {
  name: 'unlocked' | 'nextUnlock' | 'locked' | 'untracked';
};

export const getAbsoluteValue = (total: number, percent: number) => (total / 100) * percent;
export const getRelativeValue = (total: number, value: number) => (value / total) * 100;

/** What the batches of an allocation come to. There may be thousands, so it is worked out once for all views. */
export type TBatchSums = {
  unlockedTokens: number;
  lockedTokens: number;
  /** What is released next. The batches of one day are released together. */
  nextUnlock?: { day: UtcDay; percent: number };
};

export function sumUpBatches({ batches, tokens }: TVestingAllocation, today: UtcDay): TBatchSums {
  const tokensOf = (some: TVestingBatch[]) => getAbsoluteValue(tokens ?? 0, percentOf(some));
  const firstLocked = findBatch(batches, today);
  const next = batches[firstLocked];
  const nextDay = utcDayOf(next?.date ?? NaN);

  return {
    unlockedTokens: tokensOf(batches.slice(0, firstLocked)),
    lockedTokens: tokensOf(batches.slice(firstLocked)),
    nextUnlock: next && {
      day: nextDay,
      percent: percentOf(batches.slice(firstLocked, findBatch(batches, nextDay + DAY_MS))),
    },
  };
}

/** The percent that is released at the TGE, when the coin begins to exist. */
export const getTgePercent = ({ batches }: VestingAllocation) =>
  percentOf(batches.filter(({ is_tge }) => is_tge));

const percentOf = (batches: TVestingBatch[]) =>
  batches.reduce((total, { unlock_percent }) => total + unlock_percent, 0);

/** The batches that are released on a day. */
export const getBatchesOf = (batches: TVestingBatch[], day: UtcDay) =>
  batches.slice(findBatch(batches, day), findBatch(batches, day + DAY_MS));

/** The place of the first batch that is released on a day or later. The batches are in the order of their dates. */
function findBatch(batches: TVestingBatch[], day: UtcDay) {
  let first = 0;
  let end = batches.length;
  while (first < end) {
    const middle = Math.floor((first + end) / 2);
    if (utcDayOf(batches[middle]?.date ?? '') < day) first = middle + 1;
    else end = middle;
  }
  return first;
}

/** Whether an allocation takes part in the events: its share and the way it is released have to be known. */
export const hasEvents = ({ tokens, tokens_percent, unlock_type }: VestingAllocation) =>
  Boolean(tokens && tokens_percent && unlock_type);

export function calculateNextUnlockData(
  allocations: VestingAllocation[],
  supply: number,
): TNextUnlockData | undefined {
  const batches = allocations.filter(hasEvents).flatMap(({ name, tokens, nextUnlock }) => {
    if (!nextUnlock) return [];
    const absoluteValue = getAbsoluteValue(tokens ?? 0, nextUnlock.percent);
    return [
      { day: nextUnlock.day, name, absoluteValue, relativeValue: getRelativeValue(supply, absoluteValue) },
    ];
  });
  if (!batches.length) return undefined;

  const nearest = Math.min(...batches.map(({ day }) => day));
  return {
    day: nearest,
    batchesWithSummary: batches.filter(({ day }) => day === nearest).map(({ day: _, ...batch }) => batch),
  };
}

const calculateNextUnlockValues = ({ batchesWithSummary }: TNextUnlockData): TUnlockValues => ({
  absoluteValue: sum(batchesWithSummary.map(({ absoluteValue }) => absoluteValue)),
  relativeValue: sum(batchesWithSummary.map(({ relativeValue }) => relativeValue)),
});

/** How the supply splits. Parts without tokens are left out. */
export function getChartData(
  allocations: VestingAllocation[],
  supply: number,
  next: TNextUnlockData | undefined,
): TDistributionSegment[] {
  const nextUnlock = next && calculateNextUnlockValues(next);
  const unlocked = sum(allocations.map(({ unlockedTokens }) => unlockedTokens));
  const allLocked = sum(allocations.map(({ lockedTokens }) => lockedTokens));
  const locked = allLocked - (nextUnlock?.absoluteValue ?? 0);
  const untracked = calculateUntrackedValues(allocations);

  const segments: (TDistributionSegment | undefined)[] = [
    unlocked > 0 ? { name: 'unlocked', ...valuesOf(unlocked, supply) } : undefined,
    nextUnlock && { name: 'nextUnlock', ...nextUnlock },
    // A rounding error may remain when equal sums are subtracted.
    locked > supply * 1e-12 ? { name: 'locked', ...valuesOf(locked, supply) } : undefined,
    untracked && { name: 'untracked', ...untracked },
  ];
  return segments.filter((segment) => segment !== undefined);
}

/** Allocations whose release isn't tracked. */
export const getUntracked = (allocations: VestingAllocation[]) =>
  allocations.filter(
    ({ batches, tokens, tokens_percent }) =>
      !batches.length && typeof tokens === 'number' && typeof tokens_percent === 'number',
  );

export function calculateUntrackedValues(allocations: VestingAllocation[]): TUnlockValues | undefined {
  const untracked = getUntracked(allocations);
  const absoluteValue = sum(untracked.map(({ tokens }) => tokens ?? 0));
  if (!absoluteValue) return undefined;
  return { absoluteValue, relativeValue: sum(untracked.map(({ tokens_percent }) => tokens_percent ?? 0)) };
}

const valuesOf = (absoluteValue: number, supply: number): TUnlockValues => ({
  absoluteValue,
  relativeValue: getRelativeValue(supply, absoluteValue),
});

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
