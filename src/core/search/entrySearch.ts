import type { RGlobalSearchItemType } from '@/core/enums';
import type { TGlobalSearchGroup, TGlobalSearchHit, TGlobalSearchItem } from '@/core/records';

import { foldCase } from './foldCase';

const LIMIT = 5;

type Texts = { name: string; symbol: string };

const preparedLists = new WeakMap<readonly TGlobalSearchItem[], Texts[]>();

/** Lower-cases the texts of a list once; see `prepareCoinSearch`. */
export function prepareEntrySearch(entries: readonly TGlobalSearchItem[]): Texts[] {
  const known = preparedLists.get(entries);
  if (known) return known;
  const texts = entries.map(({ name, symbol }) => ({
    // One record without a name would end every search.
    name: foldCase(name || ''),
    symbol: foldCase(symbol ?? ''),
  }));
  preparedLists.set(entries, texts);
  return texts;
}

/** The entries that a lower-case query finds, those of exactly that name first. */
export const getIcoResult = (
  query: string | undefined,
  entries: readonly TGlobalSearchItem[] | undefined,
  searchType: RGlobalSearchItemType,
): TGlobalSearchHit[] => findEntries(query, entries).map((entry) => toHit(entry, searchType));

/** The same for groups of coins, with the coins that stand for them. */
export const getSearchResult = (
  query: string | undefined,
  groups: readonly TGlobalSearchGroup[] | undefined,
  searchType: RGlobalSearchItemType,
): TGlobalSearchHit[] =>
  findEntries(query, groups).map((group) => ({
    ...toHit(group, searchType),
    rankedCoins: group.rankedCoins,
  }));

function findEntries<Entry extends TGlobalSearchItem>(
  query: string | undefined,
  entries: readonly Entry[] = [],
): Entry[] {
  if (!query) return [];
  const ofName: number[] = [];
  const containing: number[] = [];
  prepareEntrySearch(entries).forEach(({ name, symbol }, position) => {
    if (name === query) ofName.push(position);
    else if (containing.length < LIMIT && (name.includes(query) || symbol.includes(query)))
      containing.push(position);
  });
  return [...ofName, ...containing].slice(0, LIMIT).flatMap((position) => entries[position] ?? []);
}

const toHit = (
  { key, name, icon, symbol }: TGlobalSearchItem,
  searchType: RGlobalSearchItemType,
): TGlobalSearchHit => ({ key, name, icon, symbol, fullName: name, searchType });
