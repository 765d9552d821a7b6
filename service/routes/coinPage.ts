import { Hono } from 'hono';

import type {
  TCoinAllocationShare,
  TCoinChartHistory,
  TCoinDetail,
  TCoinLaunchpool,
  TCoinNodeSales,
  TCoinPriceStatistics,
  TCoinTicker,
  TCoinTickerFilters,
  TCoinTickersPage,
  THistPrices,
} from '@/core/records';

import { amounts, categoryName, coinVolume, pastPrices, tokensOf, xScoreOf } from '../coinRecords';
import { calendarOf, candlesOf, chartLineOf, highestCapOf, periodRanges } from '../data/charts';
import { describe } from '../data/descriptions';
import { tieredRounds } from '../data/fundraising';
import { fundsOf } from '../data/funds';
import { averageReward, launchpoolOf } from '../data/launchpools';
import { market } from '../data/live';
import { type MarketCoin, periods } from '../data/market';
import { nodeSaleOf } from '../data/nodeSales';
import { HOUR } from '../data/prices';
import { teamOf } from '../data/team';
import { marketsOf, type Ticker } from '../data/tickers';
import { crowdsales } from '../data/tokenSales';
import {
  hasKnownSupply,
  hasVesting,
  initialSupplyOf,
  nextUnlock,
  supplyOf,
  vestingOf,
} from '../data/vesting';
import { entryOf } from '../entryOf';
import { pictureUrl } from '../pictures';
import { failure, wantedBy } from './requests';

function coinOf(key: string): MarketCoin {
  const coin = market().coin(key);
  if (!coin) throw failure(404, 'Coin not found');
  return coin;
}

const hasTeam = ({ key, categoryId }: MarketCoin) => key !== 'bitcoin' && categoryId !== 59;

const isOnTv = (coin: MarketCoin) => coin.hasLogo && (coin.rank ?? Infinity) <= 150;

function linksOf({ key, name }: MarketCoin): TCoinDetail['links'] {
  const site = `https://${key}.example`;
  return [
    { type: 'web', value: site },
    { type: 'explorer', value: `https://explorer.${key}.example` },
    { type: 'whitepaper', value: `${site}/whitepaper.pdf` },
    { type: 'twitter', value: `https://x.example/${key}` },
    { type: 'telegram', value: `https://telegram.example/${key}` },
    { type: 'github', value: `https://github.example/${key}` },
    { type: 'reddit', value: `https://reddit.example/r/${encodeURIComponent(name)}` },
    { type: 'medium', value: `https://medium.example/@${key}` },
  ];
}

function detailOf(coin: MarketCoin): TCoinDetail {
  const now = market();
  const icon = pictureUrl('coins', coin.key);
  const sales = crowdsales(now, coin);
  const { short, full } = describe(coin);
  const high: THistPrices = {};
  const low: THistPrices = {};
  const ranges = periodRanges(now, coin);
  for (const period of periods) {
    const range = ranges[period];
    if (range) {
      high[period] = { USD: range.high.price };
      low[period] = { USD: range.low.price };
    }
  }
  const highestCap = highestCapOf(now, coin);
  const hasRounds = coin.fundIds.length > 0;
  const sale = sales[0];
  const isSold = hasRounds || sale || launchpoolOf(now, coin) || nodeSaleOf(now, coin);
  return {
    key: coin.key,
    name: coin.name,
    symbol: coin.symbol,
    rank: coin.rank,
    image: { native: icon, x60: icon },
    type: coin.platformIds.length > 0 ? 'token' : coin.course ? 'coin' : 'no-token',
    category: categoryName(coin),
    categoryId: coin.categoryId,
    tagIds: coin.tagIds,
    fundIds: coin.fundIds,
    tabs: [
      'overview',
      ...(isSold ? (['ico'] as const) : []),
      ...(hasVesting(now, coin) ? (['vesting'] as const) : []),
      ...(coin.exchangeIds.length > 0 ? (['exchanges', 'historical-data'] as const) : []),
      ...(hasTeam(coin) ? (['team'] as const) : []),
      'news',
    ],
    existsOnTv: isOnTv(coin),
    priorityTradingViewExchange: isOnTv(coin) ? 'BINANCE' : undefined,
    shortDescription: short,
    description: full,
    icoData:
      hasRounds || sale
        ? {
            description: `<p>${short} The money raised pays for development, audits and the first years of operation.</p>`,
            additionalLinks: [{ title: 'Tokenomics', href: `https://docs.${coin.key}.example/tokenomics` }],
          }
        : undefined,
    links: linksOf(coin),
    tokens: tokensOf(coin),
    price: amounts(now, coin.price),
    histData: coin.course && { high, low },
    histPrices: pastPrices(coin),
    athPrice: coin.high && { USD: coin.high.price },
    athMarketCap: highestCap && { dateUSD: new Date(highestCap.time).toISOString() },
    marketCap: coin.marketCap,
    fullyDilutedMarketCap: coin.fullyDilutedMarketCap,
    volume24h: coinVolume(coin),
    availableSupply: coin.supply.available || undefined,
    totalSupply: hasKnownSupply(coin) ? coin.supply.total : undefined,
    maxSupply: hasKnownSupply(coin) ? (coin.supply.max ?? undefined) : undefined,
    initialSupply: sale && initialSupplyOf(now, coin),
    icoFullyDilutedMarketCap: sale?.price?.USD && sale.price.USD * coin.supply.total,
    crowdsales: sales,
    icoStatus: sale?.status,
    hasFundingRounds: hasRounds,
  };
}

function statisticsOf(coin: MarketCoin): TCoinPriceStatistics {
  const { price, high, low, supply, marketCap, volume24h } = coin;
  const limit = supply.max ?? supply.total;
  const sale = crowdsales(market(), coin)[0];
  const salePrice = sale?.price?.USD;
  const unlock = nextUnlock(market(), coin);
  const change = (from: number | undefined) => (price && from ? (price / from - 1) * 100 : undefined);
  return {
    marketCap,
    fullyDilutedMarketCap: coin.fullyDilutedMarketCap,
    athMarketCap: highestCapOf(market(), coin)?.price,
    volume24h,
    volume24hRatio: marketCap && volume24h && volume24h / marketCap,
    maxSupply: supply.max ?? undefined,
    totalSupply: supply.total,
    availableSupply: supply.available || undefined,
    availableSupplyPercent: (supply.available / limit) * 100 || undefined,
    nextUnlockTokens: unlock?.tokens,
    nextUnlockPercent: unlock && (unlock.tokens / limit) * 100,
    nextUnlockDate: unlock?.date,
    nextUnlockInDays: unlock?.inDays,
    crowdsalePrice: salePrice,
    crowdsaleType: sale?.type,
    crowdsaleDate: sale?.start ?? undefined,
    crowdsaleRoiRatio: price && salePrice && price / salePrice,
    crowdsaleRoiPercent: change(salePrice),
    athPrice: high?.price,
    atlPrice: low?.price,
    athPriceDate: high && new Date(high.time).toISOString(),
    atlPriceDate: low && new Date(low.time).toISOString(),
    fromAthPrice: change(high?.price),
    fromAtlPrice: change(low?.price),
  };
}

function launchpoolsOf(coin: MarketCoin): TCoinLaunchpool[] {
  const pool = launchpoolOf(market(), coin);
  if (!pool) return [];
  const { launchpad, tokens } = pool;
  return [
    {
      platform: launchpad && {
        key: launchpad.key,
        name: launchpad.name,
        icon: pictureUrl('logos', launchpad.name),
      },
      startTime: new Date(pool.start).toISOString(),
      endTime: new Date(pool.end).toISOString(),
      token_pools: pool.stakes.map((key) => ({
        baseCoin: { icon: pictureUrl('coins', key) },
        quoteCoin: { icon: pictureUrl('coins', coin.key) },
      })),
      tokensAmount: String(tokens),
      avgReward: String(averageReward(pool)),
      lockupPeriod: 'No lock-up',
    },
  ];
}

function nodeSalesOf(coin: MarketCoin): TCoinNodeSales {
  const sale = nodeSaleOf(market(), coin);
  if (!sale) return {};
  const { launchpad, tiers, totalRaised } = sale;
  const prices = tiers.map(({ price }) => price);
  return {
    nodeSalesRounds: [
      {
        launchpad: launchpad && {
          key: launchpad.key,
          name: launchpad.name,
          image: pictureUrl('logos', launchpad.name),
        },
        nodePriceFrom: Math.min(...prices),
        nodePriceTo: Math.max(...prices),
        nodesCount: tiers.reduce((sum, { totalNodes }) => sum + totalNodes, 0),
        when: new Date(sale.start).toISOString(),
        till: new Date(sale.end).toISOString(),
      },
    ],
    tiersData: {
      totalRaised,
      items: tiers.map((tier) => ({ ...tier, launchpad: launchpad && { key: launchpad.key } })),
    },
  };
}

const sorters: Record<string, (ticker: Ticker) => string | number> = {
  exchangeName: ({ exchange }) => exchange.name,
  volumeUSD: ({ volumeUSD }) => volumeUSD,
  changePercent: ({ changePercent }) => changePercent,
};

/** Some exchanges don't tell it. */
const spreadOf = ({ id, spread }: Ticker) => (id % 11 === 0 ? undefined : spread);

function chosenTickers(coin: MarketCoin, query: Record<string, string | undefined>) {
  const isOfKind = wantedBy(query.exchangeTypes);
  const isThere = wantedBy(query.exchangeKeys);
  const isPaidIn = wantedBy(query.quoteCoinKeys);
  const within = (value: number | undefined, from: string | undefined, to: string | undefined) =>
    (!from || Number(value) >= Number(from)) && (!to || Number(value) <= Number(to));
  return marketsOf(market(), coin, query.type === 'futures' ? 'futures' : 'spot').filter(
    (ticker) =>
      isOfKind(ticker.isDex ? 'dex' : 'cex') &&
      isThere(ticker.exchange.slug) &&
      isPaidIn(ticker.quote.key) &&
      within(spreadOf(ticker), query.spreadPercentFrom, query.spreadPercentTo) &&
      within(ticker.volumeUSD, query.volumeUSD24hFrom, query.volumeUSD24hTo),
  );
}

/** As exchanges report them: some send their figures as texts, and some leave a few out. */
function tickerRecord(ticker: Ticker): TCoinTicker {
  const { exchange, base, quote, isDex: _, ...figures } = ticker;
  const { id, last, lastUSD, volumeUSD, high, low } = figures;
  return {
    ...figures,
    ...(id % 5 === 0 && { last: `${last}`, lastUSD: `${lastUSD}`, volumeUSD: `${volumeUSD}` }),
    high: id % 13 === 0 ? undefined : high,
    low: id % 13 === 0 ? undefined : low,
    spread: spreadOf(ticker),
    exchange: { name: exchange.name, icon: pictureUrl('logos', exchange.name) },
    baseSymbol: base.symbol,
    quoteSymbol: quote.symbol,
    url: id % 7 === 0 ? undefined : `https://${exchange.slug}.example/trade/${base.symbol}-${quote.symbol}`,
  };
}

/** UTC wall-clock text without a zone, in ms. */
const utcTime = (text: string | undefined) => {
  const time = text ? Date.parse(`${text.replace(' ', 'T')}Z`) : NaN;
  return Number.isNaN(time) ? undefined : time;
};

export const coinPageRoutes = new Hono()
  .get('/v0/coins/:key', (c) => c.json({ data: detailOf(coinOf(c.req.param('key'))) }))
  .get('/mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/:key', (c) =>
    c.json(tieredRounds(market(), coinOf(c.req.param('key')))),
  )
  .get('/v0/launchpools/:key', (c) => c.json({ data: launchpoolsOf(coinOf(c.req.param('key'))) }))
  .get('/v0/coins/:key/node-sales', (c) => c.json(nodeSalesOf(coinOf(c.req.param('key')))))
  .get('/mobile/v1/coins/:key/investors-list', (c) =>
    c.json({
      investors: fundsOf(coinOf(c.req.param('key'))).map(({ name, slug }) => ({
        name,
        slug,
        image: pictureUrl('logos', name),
      })),
    }),
  )
  .get('/v0/coins/:key/price-stats', (c) => c.json(statisticsOf(coinOf(c.req.param('key')))))
  .get('/v0/coins/:key/24h-volume-chart', (c) => {
    const coin = coinOf(c.req.param('key'));
    const hours = coin.course
      ? Array.from({ length: 25 }, (_, index) => market().time - (24 - index) * HOUR)
      : [];
    return c.json({ values: hours.flatMap((time) => market().volumeAt(coin, time) ?? []) });
  })
  .get('/v0/team/by-coin-key/:key', (c) => {
    const coin = coinOf(c.req.param('key'));
    return c.json({ data: hasTeam(coin) ? teamOf(coin.key) : [] });
  })

  .get('/v0/coins/:key/chart/history/mobile', (c) => {
    const coin = coinOf(c.req.param('key'));
    const { fromTs, toTs } = c.req.query();
    const line = chartLineOf(market(), coin, Number(fromTs) || 0, Number(toTs) || undefined);
    const supplyAt = supplyOf(market(), coin);
    const data: TCoinChartHistory = {
      dates: line.map(({ time }) => time),
      USD: line.map(({ price }) => price),
      marketCap: line.map(({ time, price }) => price * supplyAt(time)),
    };
    return c.json({ data });
  })
  .get('/v0/klines/:key', (c) => {
    const { limit, startDate, endDate } = c.req.query();
    const count = Math.min(500, Math.max(1, Math.floor(Number(limit)) || 40));
    return c.json(
      candlesOf(market(), coinOf(c.req.param('key')), count, utcTime(startDate), utcTime(endDate)),
    );
  })
  .get('/v0/coins/:key/price/history', (c) => {
    const time = Math.min(Number(c.req.query('timestamp')) || market().time, market().time);
    return c.json({ data: { price: market().priceAt(coinOf(c.req.param('key')), time) } });
  })
  .get('/v0/mobile-app/coins/:key/details', (c) => c.json(calendarOf(market(), coinOf(c.req.param('key')))))

  .get('/v0/coins/:key/allocation-chart', (c) => {
    const { allocations = [] } = vestingOf(market(), coinOf(c.req.param('key'))) ?? {};
    const data: TCoinAllocationShare[] = allocations.flatMap(({ name, tokens_percent: percent }) =>
      percent ? [{ name, percent }] : [],
    );
    return c.json({ data });
  })
  .get('/mobile/v1/coins/vesting/:key', (c) => {
    const data = vestingOf(market(), coinOf(c.req.param('key')));
    if (!data) throw failure(404, 'No vesting is known for this coin');
    return c.json({ data });
  })
  .get('/v0/coins/:key/twitter-score', (c) => c.json(xScoreOf(coinOf(c.req.param('key')))))

  .get('/mobile/v1/tickers/by-coin/:key', (c) => {
    const query = c.req.query();
    const coin = coinOf(c.req.param('key'));
    const read = entryOf(sorters, query.sortBy) ?? (({ volumeUSD }: Ticker) => volumeUSD);
    const direction = query.sortDirection?.toUpperCase() === 'ASC' ? 1 : -1;
    const found = chosenTickers(coin, query).sort((a, b) => {
      const [one, other] = [read(a), read(b)];
      if (one === other) return a.id - b.id;
      return one < other ? -direction : direction;
    });
    const offset = Number(query.offset) || 0;
    return c.json<TCoinTickersPage>({
      data: found.slice(offset, offset + (Number(query.limit) || 50)).map(tickerRecord),
      total: found.length,
    });
  })
  .get('/mobile/v1/tickers/by-coin/:key/filters', (c) => {
    const found = chosenTickers(coinOf(c.req.param('key')), c.req.query());
    const all = chosenTickers(coinOf(c.req.param('key')), { ...c.req.query(), exchangeKeys: undefined });
    const filters: TCoinTickerFilters = {
      exchanges: [...new Map(all.map(({ exchange }) => [exchange.slug, exchange.name]))].map(
        ([key, name]) => ({ key, name }),
      ),
      quoteCoins: [...new Map(found.map(({ quote }) => [quote.key, quote.symbol]))].map(([key, symbol]) => ({
        key,
        symbol,
      })),
    };
    return c.json(filters);
  });
