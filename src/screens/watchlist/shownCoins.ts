import { findPercentChange } from '@/components/coins/findPercentChange';
import type { SortRecord } from '@/components/lists/sortRecord';
import type { EnumPeriod, TListSort } from '@/core/enums';
import { getCoinPercent, getPrice } from '@/core/format';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';
import { holdsText } from '@/core/search';
import { sortingFilteredCoins } from '@/core/sorting';

/** The volume of a watched coin comes in coins. */
export const volumeInDollars = (coin: TCoinListItem) =>
  (getPrice(coin) ?? 0) * (coin.volume24h ?? 0) || undefined;

interface Shown {
  period: EnumPeriod;
  /** The code of what prices are shown in. */
  currency?: string;
  history?: TCoinsHistoricalPrices;
}

/** The change that is shown of a coin: that of its history where there is one, else its own. */
function findShownChange(coin: TCoinListItem, { period, currency, history }: Shown) {
  const prices = history?.[coin.key]?.prices;
  return findPercentChange({ coin, period, currency, value: prices && getCoinPercent(coin, period, prices) });
}

interface ShownCoins extends Shown {
  coins: readonly TCoinListItem[];
  query: string;
  sort: SortRecord<TListSort>;
}

/** The coins that a query leaves, in the order of a sort. What is unknown comes last either way. */
export function findShownCoins({ coins, query, sort, ...shown }: ShownCoins): TCoinListItem[] {
  const found = query.trim() ? coins.filter(({ name, symbol }) => holdsText(query, symbol, name)) : coins;
  const compare = comparisons[sort.value];
  if (!compare) return [...found];

  const rows = found.map((coin) => ({ coin, change: findShownChange(coin, shown) }));
  return rows.sort((a, b) => compare(a, b, sort.direction)).map(({ coin }) => coin);
}

type Row = { coin: TCoinListItem; change: number | string };
type Compare = (a: Row, b: Row, direction: string) => number;

const comparisons: Partial<Record<TListSort, Compare>> = {
  rank: (a, b, direction) => sortingFilteredCoins(a.coin.rank, b.coin.rank, direction),
  name: (a, b, direction) =>
    (direction === 'ASC' ? 1 : -1) * a.coin.name.toLowerCase().localeCompare(b.coin.name.toLowerCase()),
  priceChange: (a, b, direction) =>
    typeof a.change === 'string' && typeof b.change === 'string'
      ? sortingFilteredCoins(getPrice(a.coin), getPrice(b.coin), direction)
      : sortingFilteredCoins(numberIn(a.change), numberIn(b.change), direction),
  marketCap: (a, b, direction) =>
    a.coin.marketCap || b.coin.marketCap
      ? sortingFilteredCoins(a.coin.marketCap, b.coin.marketCap, direction)
      : sortingFilteredCoins(volumeInDollars(a.coin), volumeInDollars(b.coin), direction),
};

const numberIn = (change: number | string) => (typeof change === 'number' ? change : undefined);
