import { chartColor } from '@/components/pie/chartColors';
import { utcDayOf, type UtcDay } from '@/core/format';
import type { TCoinDetail, TCoinVestingReply, TVestingAllocation, TVestingTerms } from '@/core/records';

import { calculateNextUnlockData, sumUpBatches, type TBatchSums, type TNextUnlockData } from './unlockValues';

export type VestingAllocation = TVestingAllocation &
  TBatchSums & {
    /** The same in every view. */
    color: string;
  };

/** Who gets how much of a coin, and when. */
export type TVestingViewModel = {
  /** Everything before this day has been released. All views agree, even while midnight passes. */
  today: UtcDay;
  /** The largest first; those of unknown size stand before them. */
  allocations: VestingAllocation[];
  allocationsWithBatches: VestingAllocation[];
  vesting: TVestingTerms;
  nextUnlockData?: TNextUnlockData;
  /** All shares are taken from it: the largest number of tokens there can be, or that there are. */
  supply: number;
  isMaxSupply: boolean;
  symbol: string;
  priceUsd?: number;
  marketCap?: number;
};

/** Puts a coin's schedule in order for all of its views; there is none for a coin whose supply nobody knows. */
export function prepareForVestingContext({
  coin,
  vestingInfo: { allocations: received, vesting },
  isDarkTheme,
  now,
}: {
  coin: TCoinDetail;
  vestingInfo: TCoinVestingReply['data'];
  isDarkTheme: boolean;
  now: Date;
}): TVestingViewModel | undefined {
  const { maxSupply, totalSupply, symbol = '', price, marketCap } = coin;
  if (!totalSupply) return undefined;

  const today = utcDayOf(now);
  const supply = maxSupply || totalSupply;
  const allocations = [...received].sort(bySize).map((allocation, index) => ({
    ...allocation,
    ...sumUpBatches(allocation, today),
    color: chartColor(index, isDarkTheme),
  }));

  return {
    today,
    allocations,
    allocationsWithBatches: allocations.filter(({ batches }) => batches.length > 0),
    vesting,
    nextUnlockData: calculateNextUnlockData(allocations, supply),
    supply,
    isMaxSupply: Boolean(maxSupply),
    symbol,
    priceUsd: price?.USD,
    marketCap,
  };
}

const bySize = (one: TVestingAllocation, other: TVestingAllocation) =>
  (other.tokens_percent ?? Infinity) - (one.tokens_percent ?? Infinity) || 0;
