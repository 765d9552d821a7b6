import type { TKeyOption, TListFilter } from '@/core/records';

import { categories, type Entry, exchanges, platforms, tags } from './data/catalogue';
import type { MarketCoin } from './data/market';
import { type Body, isRecord, wordOf } from './routes/requests';

const isListFilter = (value: unknown): value is TListFilter => isRecord(value) && Array.isArray(value.data);

/** Whether a value lies in a range, whose ends have either of two names and may be missing. */
export function isWithin(value: number | undefined, range: unknown) {
  if (!isRecord(range)) return true;
  const { from, to, min = from, max = to } = range;
  if (typeof min !== 'number' && typeof max !== 'number') return true;
  return (
    value !== undefined &&
    value >= (typeof min === 'number' ? min : -Infinity) &&
    value <= (typeof max === 'number' ? max : Infinity)
  );
}

type Test<Value> = (value: Value) => boolean;

function anyOf(keys: readonly unknown[]): Test<readonly string[]> {
  // A search may have found thousands.
  const wanted = new Set(keys.map(wordOf));
  return (own) => own.some((key) => wanted.has(key));
}

/** A plain list asks for one of its keys, so that an empty one finds nothing; a choice without keys asks nothing. */
function wantedKeys(filter: unknown): Test<readonly string[]> | undefined {
  if (Array.isArray(filter)) return anyOf(filter);
  if (!isListFilter(filter) || !filter.data.length) return undefined;
  if (filter.condition !== 'and') return anyOf(filter.data);
  const wanted = [...new Set(filter.data.map(wordOf))];
  return (own) => wanted.every((key) => own.includes(key));
}

/** A span of whole days. */
function wantedDays(filter: unknown): Test<string | undefined> | undefined {
  if (!isRecord(filter)) return undefined;
  const { start, end } = filter;
  return (date) => {
    const day = date?.slice(0, 10);
    return (
      day !== undefined &&
      (typeof start !== 'string' || day >= start) &&
      (typeof end !== 'string' || day <= end)
    );
  };
}

/** What the members of a filter look at. */
type Readers<Row> = {
  keys?: Record<string, (row: Row) => readonly string[]>;
  figures?: Record<string, (row: Row) => number | undefined>;
  days?: Record<string, (row: Row) => string | undefined>;
};

/** Tells whether a row passes everything that a request's filter sets. */
export function readFilter<Row>(
  filter: Body,
  { keys = {}, figures = {}, days = {} }: Readers<Row>,
): Test<Row> {
  const tests: Test<Row>[] = [];
  for (const [name, read] of Object.entries(keys)) {
    const test = wantedKeys(filter[name]);
    if (test) tests.push((row) => test(read(row)));
  }
  for (const [name, read] of Object.entries(figures)) {
    const range = filter[name];
    if (isRecord(range)) tests.push((row) => isWithin(read(row), range));
  }
  for (const [name, read] of Object.entries(days)) {
    const test = wantedDays(filter[name]);
    if (test) tests.push((row) => test(read(row)));
  }
  return (row) => tests.every((test) => test(row));
}

const slugsOf = (entries: readonly Entry[], ids: readonly number[]) =>
  entries.filter(({ id }) => ids.includes(id)).map(({ slug }) => slug);

/** The groups that a coin belongs to. */
export const coinKeys = {
  tradingOn: (coin: MarketCoin) => slugsOf(exchanges, coin.exchangeIds),
  blockchains: (coin: MarketCoin) => slugsOf(platforms, coin.platformIds),
  categories: (coin: MarketCoin) => slugsOf(categories, [coin.categoryId]),
  tags: (coin: MarketCoin) => slugsOf(tags, coin.tagIds),
  ecosystems: (coin: MarketCoin) => coin.ecosystemKeys,
};

export const optionsOf = (entries: readonly Entry[], pictureOf?: (entry: Entry) => string): TKeyOption[] =>
  entries.map((entry) => ({ key: entry.slug, name: entry.name, image: pictureOf?.(entry) }));

/** Rows in the order of a value; those without one come last in both directions. */
export function sortedBy<Row>(
  rows: readonly Row[],
  read: (row: Row) => number | string | undefined,
  isRising: boolean,
): Row[] {
  const direction = isRising ? 1 : -1;
  return rows
    .map((row) => ({ row, value: read(row) }))
    .sort(({ value: one }, { value: other }) => {
      if (one === other) return 0;
      if (one === undefined) return 1;
      if (other === undefined) return -1;
      return one < other ? -direction : direction;
    })
    .map(({ row }) => row);
}

/** The part of a list that a request asks for. */
export function pageOf<Row>(rows: readonly Row[], { skip, limit }: Body, usual = 50): Row[] {
  const first = Number(wordOf(skip)) || 0;
  return rows.slice(first, first + Math.min(100, Number(wordOf(limit)) || usual));
}

/** The coins that a text finds by a part of their name or the beginning of their symbol, the likeliest first. */
export function searchCoins(coins: Iterable<MarketCoin>, text = ''): MarketCoin[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return [];
  return [...new Set(coins)]
    .flatMap((coin) => {
      const [name, symbol] = [coin.name.toLowerCase(), coin.symbol.toLowerCase()];
      const isWhole = name === wanted || symbol === wanted;
      const isBeginning = name.startsWith(wanted) || symbol.startsWith(wanted);
      return isBeginning || name.includes(wanted) ? { coin, place: isWhole ? 0 : isBeginning ? 1 : 2 } : [];
    })
    .sort((a, b) => a.place - b.place || (a.coin.rank ?? Infinity) - (b.coin.rank ?? Infinity) || 0)
    .map(({ coin }) => coin);
}
