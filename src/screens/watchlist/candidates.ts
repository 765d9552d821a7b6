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

/** What has to be added and removed to get from the coins of a list to the ticked ones. */
export function whatChanged(coins: { key: string }[], ticked: string[]) {
  const before = coins.map(({ key }) => key);
  return {
    add: ticked.filter((key) => !before.includes(key)),
    remove: before.filter((key) => !ticked.includes(key)),
  };
}
