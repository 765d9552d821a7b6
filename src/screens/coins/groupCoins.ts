import type { TCoinListItem } from '@/core/records';

/** The coins that are also among the filtered ones, in their own order. */
export function keepFiltered(coins: readonly TCoinListItem[], filtered: readonly { key: string }[]) {
  const keys = new Set(filtered.map(({ key }) => key));
  return coins.filter(({ key }) => keys.has(key));
}
