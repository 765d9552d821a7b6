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

type PreparedSearch = {
  /** By rank; each entry holds the name and the symbol as one lower-case text. */
  rows: { position: number; text: string }[];
  symbols: Map<string, number[]>;
  names: Map<string, number[]>;
  addresses: Map<string, number[]>;
};

const preparedLists = new WeakMap<readonly SearchableCoin[], PreparedSearch>();

/**
 * Sorts, lower-cases and indexes a coin list once, so that a typed letter costs at most one pass over plain texts.
 * Call it when a list arrives, otherwise the first letter pays for it.
 */
export function prepareCoinSearch(coins: readonly SearchableCoin[]): PreparedSearch {
  const known = preparedLists.get(coins);
  if (known) return known;

  const prepared: PreparedSearch = { rows: [], symbols: new Map(), names: new Map(), addresses: new Map() };
  const byRank = coins
    .map((coin, position) => ({ coin, position }))
    .sort((a, b) => compareRanks(a.coin, b.coin) || baseSort(a.coin.name, b.coin.name, 'ASC'));
  for (const { coin, position } of byRank) {
    const name = coin.name.toLowerCase();
    const symbol = coin.symbol?.toLowerCase() ?? '';
    prepared.rows.push({ position, text: `${name}\n${symbol}` });
    addTo(prepared.symbols, symbol, position);
    addTo(prepared.names, name, position);
    coin.tokenAddresses?.forEach((address) => addTo(prepared.addresses, address.toLowerCase(), position));
  }
  preparedLists.set(coins, prepared);
  return prepared;
}

function addTo(index: Map<string, number[]>, text: string, position: number) {
  const positions = index.get(text);
  if (positions) positions.push(position);
  else index.set(text, [position]);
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

  const { rows, symbols, names, addresses } = prepareCoinSearch(coins);
  const exact = new Set([...(symbols.get(query) ?? []), ...(addresses.get(query) ?? [])]);
  const ofName = (names.get(query) ?? []).filter((position) => !exact.has(position));
  const found = new Set([...exact, ...ofName]);
  const containing: number[] = [];
  for (const { position, text } of rows) {
    if (containing.length === limit) break;
    if (text.includes(query) && !found.has(position)) containing.push(position);
  }

  const at = (position: number) => coins[position] ?? [];
  const first = [...exact]
    .flatMap(at)
    .sort((a, b) => compareRanks(a, b) || baseSort(a.symbol, b.symbol, 'ASC'));
  return [...first, ...ofName.flatMap(at), ...containing.flatMap(at)]
    .slice(0, limit)
    .map((coin) => ({ ...coin, fullName: coin.name, searchType: RGlobalSearchItemType.COIN }));
}

const compareRanks = (a: SearchableCoin, b: SearchableCoin) => baseSort(a.rank, b.rank, 'ASC');
