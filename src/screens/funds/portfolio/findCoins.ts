import type { TCoinListItem } from '@/core/records';

/** The coins whose symbol or name has the text in it, just as it was typed; blanks alone look for nothing. */
export function findCoins(coins: readonly TCoinListItem[], text: string) {
  if (!text.trim()) return coins;
  const wanted = text.toLowerCase();
  return coins.filter(({ symbol, name }) =>
    [symbol, name].some((word) => word?.toLowerCase().includes(wanted)),
  );
}
