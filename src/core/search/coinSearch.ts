import { RGlobalSearchItemType } from '@/core/enums';
import { baseSort } from '@/core/sorting';

import { foldCase } from './foldCase';

/** What the search reads of a coin; the compact coin list and the search index both have it. */
type SearchableCoin = {
  key: string;
  name: string;
  symbol?: string;
  rank?: number;
  tokenAddresses?: string[];
};

/** A found coin keeps the fields of its entry. */
type CoinHit<Coin extends SearchableCoin> = Coin & {
  fullName: string;
  searchType: typeof RGlobalSearchItemType.COIN;
};

/** The name and the symbol as one lower-case text. */
type PreparedRow = { position: number; text: string };

const preparedLists = new WeakMap<readonly SearchableCoin[], PreparedRow[]>();

/**
 * Sorts and lower-cases a coin list once, so that a typed letter costs at most one pass over plain texts. Call it when a
 * list arrives, otherwise the first letter pays for it.
 */
export function prepareCoinSearch(coins: readonly SearchableCoin[]): PreparedRow[] {
  const known = preparedLists.get(coins);
  if (known) return known;

  const byRank = coins.map((coin, position) => ({ coin, position }));
  // The service sends them in this order, and a phone would sort them for longer than all the rest takes.
  if (byRank.some((row, index) => compareRows(byRank[index - 1] ?? row, row) > 0)) byRank.sort(compareRows);
  const prepared = byRank.map(({ coin, position }) => ({
    position,
    text: foldCase(`${coin.name}\n${coin.symbol ?? ''}`),
  }));
  preparedLists.set(coins, prepared);
  return prepared;
}

/**
 * The coins that a lower-case query finds: first those of that symbol or contract address, then those of that name,
 * then those that contain it, each by rank.
 */
export function getCoinsResult<Coin extends SearchableCoin>(
  query: string | undefined,
  coins: readonly Coin[] = [],
  limit = 10,
): CoinHit<Coin>[] {
  if (!query) return [];

  const exact: Coin[] = [];
  const ofName: Coin[] = [];
  const containing: Coin[] = [];
  for (const { position, text } of prepareCoinSearch(coins)) {
    const coin = coins[position];
    if (!coin) continue;
    if (text.endsWith(`\n${query}`) || hasAddress(coin, query)) exact.push(coin);
    else if (!text.includes(query)) continue;
    else if (text.startsWith(`${query}\n`)) ofName.push(coin);
    else if (containing.length < limit) containing.push(coin);
  }

  exact.sort((a, b) => compareRanks(a, b) || baseSort(a.symbol, b.symbol, 'ASC'));
  return [...exact, ...ofName, ...containing]
    .slice(0, limit)
    .map((coin) => ({ ...coin, fullName: coin.name, searchType: RGlobalSearchItemType.COIN }));
}

const hasAddress = ({ tokenAddresses }: SearchableCoin, query: string) =>
  tokenAddresses?.some((address) => address.length === query.length && address.toLowerCase() === query);

const compareRows = (a: { coin: SearchableCoin }, b: { coin: SearchableCoin }) =>
  compareRanks(a.coin, b.coin) || baseSort(a.coin.name, b.coin.name, 'ASC');

const compareRanks = (a: SearchableCoin, b: SearchableCoin) => baseSort(a.rank, b.rank, 'ASC');
