import { RGlobalSearchItemType } from '@/core/enums';
import { baseSort } from '@/core/sorting';

/** What the search reads of a coin; the compact coin list and the search index both have it. */
export type SearchableCoin = {
  key: string;
  name: string;
  symbol?: string;
  rank?: number;
  tokenAddresses?: string[];
};

/** A found coin keeps the fields of its entry. */
export type CoinHit<Coin extends SearchableCoin> = Coin & {
  fullName: string;
  searchType: typeof RGlobalSearchItemType.COIN;
};

type Row = { position: number; name: string; symbol: string; addresses?: string[] };

const preparedLists = new WeakMap<readonly SearchableCoin[], Row[]>();

/**
 * Sorts and lower-cases a coin list once, so that a typed letter costs one pass over plain texts.
 * Call it when a list arrives, otherwise the first letter pays for it.
 */
export function prepareCoinSearch(coins: readonly SearchableCoin[]): Row[] {
  const known = preparedLists.get(coins);
  if (known) return known;

  const rows = coins
    .map((coin, position) => ({ coin, position }))
    .sort((a, b) => compareRanks(a.coin, b.coin) || baseSort(a.coin.name, b.coin.name, 'ASC'))
    .map(({ coin, position }) => ({
      position,
      name: coin.name.toLowerCase(),
      symbol: coin.symbol?.toLowerCase() ?? '',
      addresses: coin.tokenAddresses?.map((address) => address.toLowerCase()),
    }));
  preparedLists.set(coins, rows);
  return rows;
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

  const ofSymbol: number[] = [];
  const ofName: number[] = [];
  const containing: number[] = [];
  for (const { position, name, symbol, addresses } of prepareCoinSearch(coins)) {
    if (symbol === query || addresses?.includes(query)) ofSymbol.push(position);
    else if (name === query) ofName.push(position);
    else if (containing.length < limit && (name.includes(query) || symbol.includes(query)))
      containing.push(position);
  }

  const at = (position: number) => coins[position] ?? [];
  const first = ofSymbol
    .flatMap(at)
    .sort((a, b) => compareRanks(a, b) || baseSort(a.symbol, b.symbol, 'ASC'));
  return [...first, ...ofName.flatMap(at), ...containing.flatMap(at)]
    .slice(0, limit)
    .map((coin) => ({ ...coin, fullName: coin.name, searchType: RGlobalSearchItemType.COIN }));
}

const compareRanks = (a: SearchableCoin, b: SearchableCoin) => baseSort(a.rank, b.rank, 'ASC');
