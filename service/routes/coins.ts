import { Hono } from 'hono';

import type {
  TCoinCategorySummary,
  TCoinsCrowdsales,
  TCoinsHistoricalPrices,
  TCoinsListPage,
  TCompactCoin,
  TFiatCoin,
  TFundRef,
} from '@/core/records';

import { listItem, tokensOf } from '../coinRecords';
import { categories, ecosystems, type Entry, exchanges, platforms, tags } from '../data/catalogue';
import { lineOf } from '../data/charts';
import { coinFilter, type CoinQuery, listCoins } from '../data/coinList';
import { funds } from '../data/funds';
import { fiatRates } from '../data/knownCoins';
import { launchpads } from '../data/launchpads';
import { market } from '../data/live';
import { type MarketCoin, percentChange, periods } from '../data/market';
import { DAY, HOUR, rateAt } from '../data/prices';
import { hash, seedOf } from '../data/random';
import { tokenSales } from '../data/tokenSales';
import { keptReply } from '../keptReplies';
import { pictureUrl } from '../pictures';
import { coinRecords, DOLLAR } from '../users/coinPrices';
import { failure, listOf } from './requests';

const fiatCoins = (): TFiatCoin[] =>
  fiatRates.map(([symbol, name, dollars]) => ({
    key: symbol === 'USD' ? DOLLAR : name.toLowerCase().replace(/ /g, '-'),
    name,
    symbol,
    price: { USD: symbol === 'USD' ? 1 : rateAt(dollars, seedOf(symbol), market().time) },
    type: 'fiat',
  }));

/** The coins of a group, an investor or a launchpad, narrowed to some life cycles. */
function chosenCoins(query: CoinQuery): MarketCoin[] {
  const { categoryIds, tagIds, fundIds, idoPlatformIds, lifeCycle } = query;
  const wanted = new Set(listOf(lifeCycle));
  const wantedLaunchpads = new Set(listOf(idoPlatformIds).map(Number));
  const passes = coinFilter({ categoryIds, orTagIds: tagIds, orFundIds: fundIds });
  return market().coins.filter(
    (coin) =>
      (wanted.size === 0 || wanted.has(coin.lifeCycle)) &&
      passes(coin) &&
      (wantedLaunchpads.size === 0 || launchpadIds(coin).some((id) => wantedLaunchpads.has(id))),
  );
}

function launchpadIds(coin: MarketCoin) {
  const keys = tokenSales(market(), coin).map(({ idoPlatformKey }) => idoPlatformKey);
  return launchpads.filter(({ key }) => keys.includes(key)).map(({ id }) => id);
}

/** The market value of a group, how its coins did on average, and its largest coins. */
function summaryOf({ slug, name }: Entry, coins: MarketCoin[]): TCoinCategorySummary {
  const avgPriceChange: TCoinCategorySummary['avgPriceChange'] = {};
  for (const period of periods) {
    const changes = coins.flatMap((coin) => percentChange(coin, period) ?? []);
    if (changes.length > 0)
      avgPriceChange[period] = changes.reduce((sum, change) => sum + change, 0) / changes.length;
  }
  return {
    slug,
    name,
    marketCap: coins.reduce((sum, coin) => sum + (coin.marketCap ?? 0), 0),
    avgPriceChange,
    rankedCoins: coins.slice(0, 5).map(({ key }) => ({ key, iconUrl: pictureUrl('coins', key) })),
  };
}

function summaries(groups: Entry[], idsOf: (coin: MarketCoin) => number[]) {
  const members = new Map<number, MarketCoin[]>(groups.map(({ id }) => [id, []]));
  for (const coin of market().coins) {
    if (coin.course) for (const id of idsOf(coin)) members.get(id)?.push(coin);
  }
  return groups.map((group) => summaryOf(group, members.get(group.id) ?? []));
}

function bySlug(groups: Entry[], slug: string) {
  const group = groups.find((entry) => entry.slug === slug);
  if (!group) throw failure(404, 'Not found');
  return { data: { id: group.id, name: group.name } };
}

const CLICKED_FROM_TOP = 400;

/** The most coins for one request: all other requests wait while their prices are worked out. */
const MOST_LINES = 500;

export const coinRoutes = new Hono()
  .get('/mobile/v1/coins', (c) => {
    const { coins, total, period } = listCoins(market().coins, market().time, c.req.query());
    return c.json<TCoinsListPage>({
      data: coins.map((coin) => ({
        key: coin.key,
        name: coin.name,
        symbol: coin.symbol,
        rank: coin.rank,
        icon: pictureUrl('coins', coin.key),
        price: { USD: coin.price },
        percentChange: percentChange(coin, period),
        marketCap: coin.marketCap,
        volume24h: coin.volume24h,
        athData: coin.high && { date: new Date(coin.high.time).toISOString(), USD: coin.high.price },
        atlData: coin.low && { dateUSD: new Date(coin.low.time).toISOString(), USD: coin.low.price },
      })),
      meta: { count: total },
    });
  })

  .get('/v0/coins', (c) => {
    const query = c.req.query();
    if (query.type === 'fiat') return c.json({ data: fiatCoins() });
    if (query.keys) return c.json({ data: coinRecords(listOf(query.keys)) });
    return c.json({ data: chosenCoins(query).map((coin) => listItem(market(), coin)) });
  })

  .get('/v0/coins/compact-list', (c) =>
    keptReply(c, 'compact-list', 1, () =>
      market()
        .coins.filter(({ course }) => course)
        .map((coin): TCompactCoin => {
          const tokenAddresses = tokensOf(coin).map(({ address }) => address);
          return {
            key: coin.key,
            name: coin.name,
            symbol: coin.symbol,
            icon: pictureUrl('coins', coin.key),
            rank: coin.rank ?? 0,
            price: coin.price ?? 0,
            ...(tokenAddresses.length > 0 && { tokenAddresses }),
          };
        }),
    ),
  )

  .get('/v0/coins/filters2', (c) => {
    const query = c.req.query();
    const types = new Set(listOf(query.types));
    const passes = coinFilter(query);
    const found = market().coins.filter(
      (coin) =>
        passes(coin) && (types.size === 0 || types.has(coin.platformIds.length > 0 ? 'token' : 'coin')),
    );
    return c.json({ data: found.map(({ key }) => ({ key })) });
  })

  .get('/v0/coins/crowdsales', (c) =>
    keptReply(c, 'crowdsales', 60, () => {
      const sales: TCoinsCrowdsales = {};
      for (const coin of market().coins) {
        const own = tokenSales(market(), coin);
        if (own.length > 0) sales[coin.key] = own;
      }
      return { data: sales };
    }),
  )
  .get('/v0/coins/crowdsales/values', (c) =>
    c.json({ data: { updatedAt: new Date(market().time).toISOString() } }),
  )

  .get('/v0/coins/trending/by-clicks', (c) => {
    const today = Math.floor(market().time / DAY);
    const interest = (coin: MarketCoin) => hash(seedOf(coin.key), today) / Math.sqrt(coin.rank ?? 1);
    const coins = market()
      .coins.slice(0, CLICKED_FROM_TOP)
      .sort((a, b) => interest(b) - interest(a))
      .slice(0, Number(c.req.query('limit')) || 10);
    return c.json({ data: coins.map((coin) => listItem(market(), coin)) });
  })

  .get('/v0/charts/prices-by-coin', (c) => {
    const days = Math.min(365, Math.max(1, Number(c.req.query('days')) || 7));
    const from = market().time - days * DAY;
    const data: TCoinsHistoricalPrices = {};
    for (const key of listOf(c.req.query('keys')).slice(0, MOST_LINES)) {
      const coin = market().coin(key);
      if (coin?.course) {
        data[key] = {
          prices: lineOf(market(), coin, from, undefined, days > 14 ? DAY : 4 * HOUR).map(
            ({ price }) => price,
          ),
        };
      }
    }
    return c.json({ data });
  })

  .get('/v0/coin-tags', (c) =>
    c.req.query('withSummary') === 'true'
      ? keptReply(c, 'tag summaries', 1, () => ({ data: summaries(tags, (coin) => coin.tagIds) }))
      : c.json({ data: tags }),
  )
  .get('/v0/coin-tags/by-slug/:slug', (c) => c.json(bySlug(tags, c.req.param('slug'))))
  .get('/v0/coin-categories', (c) =>
    c.req.query('withSummary') === 'true'
      ? keptReply(c, 'category summaries', 1, () => ({
          data: summaries(categories, (coin) => [coin.categoryId]),
        }))
      : c.json({ data: categories }),
  )
  .get('/v0/coin-categories/by-slug/:slug', (c) => c.json(bySlug(categories, c.req.param('slug'))))
  .get('/v0/coin-funds', (c) =>
    c.json<{ data: TFundRef[] }>({
      data: funds.map(({ id, name, slug, category }) => ({
        id,
        name,
        slug,
        category,
        images: { x60: pictureUrl('logos', name) },
      })),
    }),
  )
  .get('/v0/exchanges', (c) => c.json(exchanges.map(({ id, name }) => ({ id, name }))))
  .get('/v0/tokens/token-platforms', (c) =>
    c.json({
      data: platforms.map(({ id, name, slug }) => ({
        id,
        name,
        tokenPlatformName: name,
        images: { x60: pictureUrl('networks', slug) },
      })),
    }),
  )
  .get('/v0/ecosystems/names-list', (c) => c.json(ecosystems));
