import type { SortRecord } from '@/components/lists/sortRecord';
import { TSortDirection, type EnumPeriod } from '@/core/enums';
import { getPercentChange, getPrice } from '@/core/format';
import { orderByFunctions, type SortKey } from '@/core/sorting';

import { valueOf } from '../valueOf';
import type { TPortfolioTrackerMergedHolding } from './mergeHoldings';

export const TPortfolioTrackerHoldingsSort = {
  NAME: 'NAME',
  PRICE_CHANGE: 'PRICE_CHANGE',
  HOLDING: 'HOLDING',
} as const;
export type TPortfolioTrackerHoldingsSort = keyof typeof TPortfolioTrackerHoldingsSort;

export type HoldingsSort = SortRecord<TPortfolioTrackerHoldingsSort>;

/** Coins without a price come last, whatever the table is sorted by. */
export function sortHoldings(
  rows: readonly TPortfolioTrackerMergedHolding[],
  { value, direction }: HoldingsSort,
  period: EnumPeriod,
) {
  const keys: Record<TPortfolioTrackerHoldingsSort, SortKey<TPortfolioTrackerMergedHolding>> = {
    NAME: ({ coin }) => coin.name.toUpperCase(),
    PRICE_CHANGE: ({ coin }) => getPercentChange(coin, period, 'USD'),
    HOLDING: valueOf,
  };
  const hasPrice = ({ coin }: TPortfolioTrackerMergedHolding) => (getPrice(coin) ? 1 : 0);
  return orderByFunctions(rows, [keys[value], hasPrice], [direction, TSortDirection.DESC]);
}

/** A new column starts with the highest; the same one is reversed. */
export const nextHoldingsSort = (sort: HoldingsSort, value: TPortfolioTrackerHoldingsSort): HoldingsSort => ({
  value,
  direction:
    sort.value === value && sort.direction === TSortDirection.DESC ? TSortDirection.ASC : TSortDirection.DESC,
});
