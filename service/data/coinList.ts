import { entryOf } from '../entryOf';
import { type MarketCoin, type Period, percentChange, periods } from './market';
import { DAY } from './prices';

export type CoinQuery = Record<string, string | undefined>;

/** A list of new highs or lows goes back this far. */
const RECENT = 30 * DAY;

const ids = (text: string) => [...new Set(text.split(','))].filter(Boolean);

/** Lists of ids that a coin has, by the name that a query gives them. */
const idLists: [name: string, read: (coin: MarketCoin) => readonly (string | number)[]][] = [
  ['TagIds', (coin) => coin.tagIds],
  ['FundIds', (coin) => coin.fundIds],
  ['ExchangeIds', (coin) => coin.exchangeIds],
  ['TokenPlatformIds', (coin) => coin.platformIds],
  ['EcosystemKeys', (coin) => coin.ecosystemKeys],
];

const ranges: [name: string, read: (coin: MarketCoin) => number | undefined][] = [
  ['marketCap', (coin) => coin.marketCap],
  ['fullyDilutedMarketCap', (coin) => coin.fullyDilutedMarketCap],
  ['availableSupply', (coin) => coin.supply.available],
  ['volume24h', (coin) => coin.volume24h],
  ['rank', (coin) => coin.rank],
  ...periods.map((period): [string, (coin: MarketCoin) => number | undefined] => [
    `priceChange${period}`,
    (coin) => percentChange(coin, period),
  ]),
];

const bound = (text: string | undefined) => {
  const value = text ? Number(text) : NaN;
  return Number.isFinite(value) ? value : undefined;
};

/** The tests that a coin must pass; parts that a query leaves out ask nothing. */
export function coinFilter(query: CoinQuery): (coin: MarketCoin) => boolean {
  const tests: ((coin: MarketCoin) => boolean)[] = [];

  if (query.categoryIds) {
    const wanted = new Set(ids(query.categoryIds).map(Number));
    tests.push((coin) => wanted.has(coin.categoryId));
  }
  for (const [name, read] of idLists) {
    const all = query[`and${name}`];
    const any = query[`or${name}`];
    if (all) {
      const wanted = ids(all);
      tests.push((coin) => wanted.every((id) => read(coin).some((own) => String(own) === id)));
    }
    if (any) {
      const wanted = new Set(ids(any));
      tests.push((coin) => read(coin).some((own) => wanted.has(String(own))));
    }
  }
  for (const [name, read] of ranges) {
    const from = bound(query[`${name}From`]);
    const to = bound(query[`${name}To`]);
    if (from === undefined && to === undefined) continue;
    tests.push((coin) => {
      const value = read(coin);
      return value !== undefined && value >= (from ?? -Infinity) && value <= (to ?? Infinity);
    });
  }
  return (coin) => tests.every((test) => test(coin));
}

/** Coins that belong to a list mode. */
function modeTest(mode: string | undefined, period: Period, now: number): (coin: MarketCoin) => boolean {
  switch (mode) {
    case 'gainers':
      return (coin) => (percentChange(coin, period) ?? 0) > 0;
    case 'losers':
      return (coin) => (percentChange(coin, period) ?? 0) < 0;
    case 'ath':
      return (coin) => (coin.high?.time ?? 0) > now - RECENT;
    case 'atl':
      return (coin) => (coin.low?.time ?? 0) > now - RECENT;
    default:
      return () => true;
  }
}

const lowerNames = new WeakMap<MarketCoin, string>();

function lowerName(coin: MarketCoin) {
  let name = lowerNames.get(coin);
  if (name === undefined) lowerNames.set(coin, (name = coin.name.toLowerCase()));
  return name;
}

/** Sorted by a value; coins without one stay at the end either way. */
function sortBy(
  coins: MarketCoin[],
  read: (coin: MarketCoin) => number | string | undefined,
  descending: boolean,
) {
  const direction = descending ? -1 : 1;
  return coins
    .map((coin) => ({ coin, value: read(coin) }))
    .sort((a, b) => {
      if (a.value === b.value) return 0;
      if (a.value === undefined) return 1;
      if (b.value === undefined) return -1;
      return a.value < b.value ? -direction : direction;
    })
    .map(({ coin }) => coin);
}

const usualOrder: Record<string, [orderBy: string, direction: string]> = {
  gainers: ['priceChange', 'DESC'],
  losers: ['priceChange', 'ASC'],
  ath: ['athDate', 'DESC'],
  atl: ['atlDate', 'DESC'],
};

const isPeriod = (text: string | undefined): text is Period => periods.some((period) => period === text);

/** One page of the coins that a query asks for, with the number of all that match. */
export function listCoins(everyCoin: readonly MarketCoin[], now: number, query: CoinQuery) {
  const period = isPeriod(query.period) ? query.period : '24H';
  const page = Math.max(1, Math.floor(bound(query.page) ?? 1));
  const count = Math.min(1000, Math.max(1, Math.floor(bound(query.count) ?? 50)));

  const passes = coinFilter(query);
  const belongs = modeTest(query.mode, period, now);
  const found = everyCoin.filter((coin) => coin.lifeCycle === 'traded' && passes(coin) && belongs(coin));

  const [usualBy, usualDirection] = entryOf(usualOrder, query.mode) ?? ['rank', 'ASC'];
  const sorters: Record<string, (coin: MarketCoin) => number | string | undefined> = {
    rank: (coin) => coin.rank,
    name: lowerName,
    price: (coin) => coin.price,
    priceChange: (coin) => percentChange(coin, period),
    marketCap: (coin) => coin.marketCap,
    volume24h: (coin) => coin.volume24h,
    athDate: (coin) => coin.high?.time,
    atlDate: (coin) => coin.low?.time,
  };
  const read = entryOf(sorters, query.orderBy ?? usualBy) ?? sorters.rank;
  const descending = (query.orderDirection ?? usualDirection).toUpperCase() === 'DESC';
  const sorted = read ? sortBy(found, read, descending) : found;
  return { coins: sorted.slice((page - 1) * count, page * count), total: found.length, period };
}
