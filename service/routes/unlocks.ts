import { Hono } from 'hono';

import type {
  TFoundCoin,
  TKeyOption,
  TListFilter,
  TOfferedRange,
  TPage,
  TTokenUnlock,
  TTokenUnlockFilterOptions,
} from '@/core/records';

import { categories, ecosystems, type Entry, exchanges, platforms, tags } from '../data/catalogue';
import { market } from '../data/live';
import { type MarketCoin, percentChange, periods } from '../data/market';
import { largestSupply, type UnlockState, upcomingUnlocks } from '../data/vesting';
import { pictureUrl } from '../pictures';
import { sessionOwner } from '../users/accounts';
import { type Body, readBody, tokenOf } from './requests';

type CoinUnlock = { coin: MarketCoin; unlock: UnlockState; percentOfMarketCap: number | null };

/** In percent of the market cap. Smaller unlocks move no price, and whoever wants them asks for them. */
const SMALL_UNLOCK = 1;

function currentUnlocks(withSmall: boolean): CoinUnlock[] {
  return upcomingUnlocks(market())
    .map(([coin, unlock]) => ({
      coin,
      unlock,
      percentOfMarketCap:
        coin.price && coin.marketCap ? ((unlock.tokens * coin.price) / coin.marketCap) * 100 : null,
    }))
    .filter(({ percentOfMarketCap }) => withSmall || (percentOfMarketCap ?? 0) >= SMALL_UNLOCK);
}

function recordOf({ coin, unlock, percentOfMarketCap }: CoinUnlock): TTokenUnlock {
  const { key, name, symbol, price } = coin;
  return {
    key,
    name,
    symbol,
    image: pictureUrl('coins', key),
    price,
    date: unlock.date,
    nextUnlockPercent: percentOfMarketCap,
    nextUnlocks: unlock.nextUnlocks,
    unlockedTokens: unlock.unlocked,
    lockedTokens: unlock.locked,
    unlockedTokensPercent: (unlock.unlocked / largestSupply(coin)) * 100,
    lockedTokensPercent: (unlock.locked / largestSupply(coin)) * 100,
  };
}

const sorters: Record<string, (unlock: CoinUnlock) => number> = {
  date: ({ unlock }) => Date.parse(unlock.date),
  nextUnlockPercent: ({ percentOfMarketCap }) => percentOfMarketCap ?? 0,
  unlockedTokensPercent: ({ unlock, coin }) => unlock.unlocked / largestSupply(coin),
  lockedTokensPercent: ({ unlock, coin }) => unlock.locked / largestSupply(coin),
};

const figures: Record<'marketCap' | 'fdv' | 'circulatingSupply' | 'volume24h', (coin: MarketCoin) => number> =
  {
    marketCap: (coin) => coin.marketCap ?? 0,
    fdv: (coin) => coin.fullyDilutedMarketCap ?? 0,
    circulatingSupply: (coin) => coin.supply.available,
    volume24h: (coin) => coin.volume24h ?? 0,
  };

const percentOfMax = (coin: MarketCoin) => (coin.supply.available / largestSupply(coin)) * 100;

const slugsOf = (entries: readonly Entry[], ids: readonly number[]) =>
  entries.filter(({ id }) => ids.includes(id)).map(({ slug }) => slug);

const groups: Record<string, (coin: MarketCoin) => string[]> = {
  tradingOn: (coin) => slugsOf(exchanges, coin.exchangeIds),
  blockchains: (coin) => slugsOf(platforms, coin.platformIds),
  categories: (coin) => slugsOf(categories, [coin.categoryId]),
  tags: (coin) => slugsOf(tags, coin.tagIds),
  ecosystems: (coin) => coin.ecosystemKeys,
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isWithin = (value: number, range: unknown) => {
  if (!isRecord(range)) return true;
  const { from, to } = range;
  return (
    value >= (typeof from === 'number' ? from : -Infinity) &&
    value <= (typeof to === 'number' ? to : Infinity)
  );
};

const isListFilter = (value: unknown): value is TListFilter => isRecord(value) && Array.isArray(value.data);

function passesFilters(coin: MarketCoin, body: Body) {
  const belongs = Object.entries(groups).every(([name, read]) => {
    const filter = body[name];
    if (!isListFilter(filter) || !filter.data.length) return true;
    const own = read(coin);
    const isOwn = (key: string | number) => own.includes(String(key));
    return filter.condition === 'and' ? filter.data.every(isOwn) : filter.data.some(isOwn);
  });
  const changes: unknown[] = Array.isArray(body.priceChange) ? body.priceChange : [];
  return (
    belongs &&
    Object.entries(figures).every(([name, read]) => isWithin(read(coin), body[name])) &&
    isWithin(percentOfMax(coin), body.circulatingSupplyPercent) &&
    changes.filter(isRecord).every(({ range, period: asked }) => {
      const period = periods.find((one) => one === asked);
      const change = period && percentChange(coin, period);
      return change !== undefined && isWithin(change, range);
    })
  );
}

const rangeOf = (coins: MarketCoin[], read: (coin: MarketCoin) => number): TOfferedRange => {
  const values = coins.map(read);
  return { from: Math.floor(Math.min(...values)), to: Math.ceil(Math.max(...values)) };
};

const optionsOf = (entries: readonly Entry[]): TKeyOption[] =>
  entries.map(({ slug, name }) => ({ key: slug, name }));

export const unlockRoutes = new Hono()
  .post('/mobile/v1/consolidated-vesting', async (c) => {
    const body = await readBody(c.req);
    const { coins, watchlistCoins, sortingColumn = 'date', sortingDirection = 'ASC' } = body;
    const account = watchlistCoins === true ? sessionOwner(tokenOf(c.req) ?? '') : undefined;
    const watched = account?.watchlists.flatMap((watchlist) => watchlist.coins.map(({ key }) => key)) ?? [];

    const found = currentUnlocks(body.enableSmallUnlocks === true).filter(
      ({ coin }) =>
        (!Array.isArray(coins) || coins.includes(coin.key)) &&
        (watchlistCoins !== true || watched.includes(coin.key)) &&
        passesFilters(coin, body),
    );
    const read = sorters[String(sortingColumn)] ?? (() => 0);
    const direction = sortingDirection === 'DESC' ? -1 : 1;
    const sorted = found
      .map((unlock) => ({ unlock, value: read(unlock) }))
      .sort((one, other) => (one.value - other.value) * direction);

    const skip = Number(body.skip) || 0;
    const page = sorted.slice(skip, skip + Math.min(100, Number(body.limit) || 20));
    return c.json<TPage<TTokenUnlock>>({
      data: page.map(({ unlock }) => recordOf(unlock)),
      total: sorted.length,
    });
  })
  .post('/mobile/v1/consolidated-vesting/find', async (c) => {
    const body = await readBody(c.req);
    const text = String(body.search ?? '')
      .trim()
      .toLowerCase();
    const found = currentUnlocks(body.enableSmallUnlocks === true).filter(
      ({ coin }) => coin.name.toLowerCase().includes(text) || coin.symbol.toLowerCase().startsWith(text),
    );
    return c.json<TFoundCoin[]>(
      found.slice(0, Math.min(100, Number(body.limit) || 20)).map(({ coin }) => ({ key: coin.key })),
    );
  })
  .get('/mobile/v1/consolidated-vesting/filters', (c) => {
    const coins = upcomingUnlocks(market()).map(([coin]) => coin);
    return c.json<TTokenUnlockFilterOptions>({
      marketCap: rangeOf(coins, figures.marketCap),
      fdv: rangeOf(coins, figures.fdv),
      circulatingSupply: rangeOf(coins, figures.circulatingSupply),
      volume24h: rangeOf(coins, figures.volume24h),
      tradingOn: optionsOf(exchanges),
      blockchains: optionsOf(platforms),
      categories: optionsOf(categories),
      tags: optionsOf(tags),
      ecosystems: ecosystems.map(({ key, name }) => ({ key, name })),
    });
  });
