import { narrows } from '@/components/filters/hasActiveFilter';
import type { Periods } from '@/core/enums';
import type { TRange, TTokenUnlockListFilter } from '@/core/store';

/** The parts of the filter that narrow the list, which are all that the service is told. */
export const prepareFilters = (filters: TTokenUnlockListFilter): Partial<TTokenUnlockListFilter> =>
  Object.fromEntries(Object.entries(filters).filter(([, part]) => narrows(part)));

/** The price changes with another range for one period. Without any range there is nothing to filter by. */
export function changePrice(
  changes: TTokenUnlockListFilter['priceChange'] = [],
  period: Periods,
  range: TRange,
): TTokenUnlockListFilter['priceChange'] {
  const others = changes.filter((change) => change.period !== period);
  const changed = narrows(range) ? [...others, { range, period }] : others;
  return changed.length ? changed : undefined;
}
