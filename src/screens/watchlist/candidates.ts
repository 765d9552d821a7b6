import { RGlobalSearchItemType as Kind } from '@/core/enums';
import type { TGlobalSearchCoin, TGlobalSearchHit } from '@/core/records';

const OFFERED_COINS = 50;

/** Their results stand for a coin. */
const coinKinds: Kind[] = [Kind.COIN, Kind.ICO, Kind.FUNDING];

/** What can be ticked: the leading coins, or the coins that a search finds, each once. */
export function findCandidates(
  query: string,
  coins: TGlobalSearchCoin[],
  hits: TGlobalSearchHit[],
): TGlobalSearchCoin[] {
  if (!query.trim()) return coins.slice(0, OFFERED_COINS);
  const found = new Map<string, TGlobalSearchHit>();
  for (const hit of hits) {
    if (coinKinds.includes(hit.searchType) && !found.has(hit.key)) found.set(hit.key, hit);
  }
  return [...found.values()];
}

export const toggleKey = (keys: string[], key: string) =>
  keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key];

/** What has to be added and removed to get to the ticked coins, whichever of these the list holds by now. */
export const whatChanged = (possible: string[][], ticked: string[]) => ({
  add: ticked.filter((key) => possible.some((keys) => !keys.includes(key))),
  remove: [...new Set(possible.flat())].filter((key) => !ticked.includes(key)),
});
