import type { TCoinsListFilter } from '@/core/store';

import { countNonEmptyPeriods } from './countNonEmptyPeriods';

/** Whether a filter narrows the list at all. The conditions alone ("any of" or "all of") don't. */
export function hasActiveFilter({ conditions: _conditions, priceChange, ...filters }: TCoinsListFilter) {
  if (countNonEmptyPeriods(priceChange.periods) > 0) return true;
  return Object.values(filters).some((filter) =>
    Array.isArray(filter) ? filter.length > 0 : Boolean(filter.from || filter.to),
  );
}
