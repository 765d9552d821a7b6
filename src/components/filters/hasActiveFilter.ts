import type { TCoinsListFilter } from '@/core/store';

/** Whether a filter narrows the list at all. The conditions alone ("any of" or "all of") don't. */
export function hasActiveFilter({ conditions: _conditions, priceChange, ...filters }: TCoinsListFilter) {
  if (Object.values(priceChange.periods).some(({ from, to }) => from || to)) return true;
  return Object.values(filters).some((filter) =>
    Array.isArray(filter) ? filter.length > 0 : Boolean(filter.from || filter.to),
  );
}
