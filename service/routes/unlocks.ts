import { Hono } from 'hono';

import type {
  TFoundCoin,
  TOfferedRange,
  TPage,
  TTokenUnlock,
  TTokenUnlockFilterOptions,
} from '@/core/records';

import { categories, ecosystems, exchanges, platforms, tags } from '../data/catalogue';
import { market } from '../data/live';
import { type MarketCoin, percentChange, periods } from '../data/market';
import { largestSupply, type UnlockState, upcomingUnlocks } from '../data/vesting';
import { entryOf } from '../entryOf';
import { coinKeys, isWithin, optionsOf, pageOf, readFilter, searchCoins, sortedBy } from '../listFilters';
import { pictureUrl } from '../pictures';
import { sessionOwner } from '../users/accounts';
import { type Body, isRecord, readBody, tokenOf, wordOf } from './requests';

type CoinUnlock = { coin: MarketCoin; unlock: UnlockState; percentOfMarketCap: number | undefined };

/** In percent of the market cap. Smaller unlocks move no price, and are listed only when they are asked for. */
const SMALL_UNLOCK = 1;

function currentUnlocks(withSmall: boolean): CoinUnlock[] {
  return upcomingUnlocks(market())
    .map(([coin, unlock]) => ({
      coin,
      unlock,
      percentOfMarketCap:
        coin.price && coin.marketCap ? ((unlock.tokens * coin.price) / coin.marketCap) * 100 : undefined,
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

const sorters: Record<string, (unlock: CoinUnlock) => number | undefined> = {
  date: ({ unlock }) => Date.parse(unlock.date),
  nextUnlockPercent: ({ percentOfMarketCap }) => percentOfMarketCap,
  unlockedTokensPercent: ({ unlock, coin }) => unlock.unlocked / largestSupply(coin),
  lockedTokensPercent: ({ unlock, coin }) => unlock.locked / largestSupply(coin),
};

type Read = (coin: MarketCoin) => number | undefined;

const figures: Record<'marketCap' | 'fdv' | 'circulatingSupply' | 'volume24h', Read> = {
  marketCap: (coin) => coin.marketCap,
  fdv: (coin) => coin.fullyDilutedMarketCap,
  circulatingSupply: (coin) => coin.supply.available,
  volume24h: (coin) => coin.volume24h,
};

const percentOfMax = (coin: MarketCoin) => (coin.supply.available / largestSupply(coin)) * 100;

function readCoinFilter(body: Body) {
  const passes = readFilter(body, {
    keys: coinKeys,
    figures: { ...figures, circulatingSupplyPercent: percentOfMax },
  });
  const listed: unknown[] = Array.isArray(body.priceChange) ? body.priceChange : [];
  const changes = new Map(listed.filter(isRecord).map(({ period, range }) => [period, range]));
  return (coin: MarketCoin) =>
    passes(coin) &&
    [...changes].every(([asked, range]) => {
      const period = periods.find((one) => one === asked);
      const change = period && percentChange(coin, period);
      return change !== undefined && isWithin(change, range);
    });
}

const rangeOf = (coins: MarketCoin[], read: Read): TOfferedRange => {
  const values = coins.flatMap((coin) => read(coin) ?? []);
  return { from: Math.floor(Math.min(...values)), to: Math.ceil(Math.max(...values)) };
};

export const unlockRoutes = new Hono()
  .post('/mobile/v1/consolidated-vesting', async (c) => {
    const body = await readBody(c.req);
    const { coins, watchlistCoins, sortingColumn = 'date', sortingDirection = 'ASC' } = body;
    const account = watchlistCoins === true ? sessionOwner(tokenOf(c.req) ?? '') : undefined;
    const watched = account?.watchlists.flatMap((watchlist) => watchlist.coins.map(({ key }) => key)) ?? [];

    const wanted = Array.isArray(coins) ? new Set<unknown>(coins) : undefined;
    const passes = readCoinFilter(body);
    const found = currentUnlocks(body.enableSmallUnlocks === true).filter(
      ({ coin }) =>
        (!wanted || wanted.has(coin.key)) &&
        (watchlistCoins !== true || watched.includes(coin.key)) &&
        passes(coin),
    );
    const read = entryOf(sorters, wordOf(sortingColumn)) ?? (() => 0);
    const sorted = sortedBy(found, read, sortingDirection !== 'DESC');
    return c.json<TPage<TTokenUnlock>>({
      data: pageOf(sorted, body, 20).map(recordOf),
      total: sorted.length,
    });
  })
  .post('/mobile/v1/consolidated-vesting/find', async (c) => {
    const body = await readBody(c.req);
    const coins = currentUnlocks(body.enableSmallUnlocks === true).map(({ coin }) => coin);
    const found = searchCoins(coins, wordOf(body.search)).slice(0, Number(wordOf(body.limit)) || 20);
    return c.json<TFoundCoin[]>(found.map(({ key }) => ({ key })));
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
