import type { TFundsListFilters } from '@/core/store';

/** The query parameters of the funds' filter. Unlike in the other lists a bound of 0 counts as none. */
export function toFundsQuery(filters: TFundsListFilters) {
  const query: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(filters)) {
    if (!value) continue;
    if (typeof value === 'number') query[name] = value;
    else if (Array.isArray(value)) {
      if (value.length) query[name] = value.join(',');
    } else {
      if (value.from) query[`${name}From`] = value.from;
      if (value.to) query[`${name}To`] = value.to;
    }
  }
  return query;
}
