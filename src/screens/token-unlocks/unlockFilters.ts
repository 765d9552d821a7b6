import type { Periods } from '@/core/enums';
import type { TRange, TTokenUnlockListFilter } from '@/core/store';

type Filters = Partial<TTokenUnlockListFilter>;

/** The parts of the filter that narrow the list, which are all that the service is told. */
export function prepareFilters(filters: TTokenUnlockListFilter): Filters {
  const narrows = (filter: TTokenUnlockListFilter[keyof TTokenUnlockListFilter]) => {
    if (typeof filter !== 'object') return Boolean(filter);
    if (Array.isArray(filter)) return filter.length > 0;
    return 'data' in filter ? filter.data.length > 0 : hasBound(filter);
  };
  return Object.fromEntries(Object.entries(filters).filter(([, filter]) => narrows(filter)));
}

/** Whether a range has an end. The shared screens report both of them as absent when they are cleared. */
const hasBound = ({ from, to }: TRange) => from !== undefined || to !== undefined;

/** The price changes with another range for one period. Without any range there is nothing to filter by. */
export function changePrice(
  changes: TTokenUnlockListFilter['priceChange'] = [],
  period: Periods,
  range: TRange,
): TTokenUnlockListFilter['priceChange'] {
  const others = changes.filter((change) => change.period !== period);
  const changed = hasBound(range) ? [...others, { range, period }] : others;
  return changed.length ? changed : undefined;
}
