import { Hono } from 'hono';

import type { TGainerLoserCoin, TGainersLosersData, TMarketCapAndVolumePoint } from '@/core/records';

import { funds } from '../data/funds';
import { launchpads } from '../data/launchpads';
import { market } from '../data/live';
import { type MarketCoin, percentChange, periods } from '../data/market';
import { HOUR } from '../data/prices';
import { tokenSalesOfLaunchpad } from '../data/tokenSales';
import { entryOf } from '../entryOf';
import { pictureUrl } from '../pictures';
import { failure } from './requests';

const coinsOfFund = (id: number) => market().coins.filter(({ fundIds }) => fundIds.includes(id));

function coinsOfLaunchpad(id: number) {
  const launchpad = launchpads.find((one) => one.id === id);
  return [...new Set(tokenSalesOfLaunchpad(market(), launchpad?.key ?? '').map(({ coin }) => coin))];
}

const sumOf = (coins: MarketCoin[], read: (coin: MarketCoin) => number | undefined) =>
  coins.reduce((sum, coin) => sum + (read(coin) ?? 0), 0);

/** How far the series of each period goes back, with a point before the first whole day of a week. */
const hours: Record<string, number> = { '24H': 24, '7D': 169, '30D': 720 };

/** The largest coins stand for the rest of the group, which costs much less and ends in the true sums. */
const LARGEST = 40;

function historyOf(group: MarketCoin[], length: number): TMarketCapAndVolumePoint[] {
  const now = market();
  const coins = group.filter(({ marketCap }) => marketCap);
  const largest = [...coins].sort((a, b) => (b.marketCap ?? 0) - (a.marketCap ?? 0)).slice(0, LARGEST);
  if (largest.length === 0) return [];

  const capOfAll = sumOf(coins, ({ marketCap }) => marketCap) / sumOf(largest, ({ marketCap }) => marketCap);
  const volumeOfAll =
    sumOf(coins, ({ volume24h }) => volume24h) / sumOf(largest, ({ volume24h }) => volume24h);
  return Array.from({ length }, (_, index) => {
    const time = now.time - (length - 1 - index) * HOUR;
    return {
      time,
      marketCap: capOfAll * sumOf(largest, (coin) => (now.priceAt(coin, time) ?? 0) * coin.supply.available),
      volume24h: volumeOfAll * sumOf(largest, (coin) => now.volumeAt(coin, time)),
    };
  });
}

const MOST_MOVERS = 5;

export const coinGroupRoutes = new Hono()
  .get('/v0/analytics/coins-group-market-cap-and-volume', (c) => {
    const { fundId, idoPlatformId, period } = c.req.query();
    const coins = fundId ? coinsOfFund(Number(fundId)) : coinsOfLaunchpad(Number(idoPlatformId));
    return c.json({ data: historyOf(coins, entryOf(hours, period) ?? 720) });
  })
  .get('/v0/coin-funds/top-gainers-losers/:slug', (c) => {
    const fund = funds.find(({ slug }) => slug === c.req.param('slug'));
    if (!fund) throw failure(404, 'Fund not found');
    const period = periods.find((one) => one === c.req.query('period')) ?? '24H';
    const changes = coinsOfFund(fund.id)
      .map((coin) => ({ coin, change: percentChange(coin, period) ?? 0 }))
      .sort((a, b) => b.change - a.change);
    const record = ({ coin, change }: { coin: MarketCoin; change: number }): TGainerLoserCoin => ({
      key: coin.key,
      image: pictureUrl('coins', coin.key),
      symbol: coin.symbol,
      percent: change,
    });
    const data: TGainersLosersData = {
      gainers: changes
        .filter(({ change }) => change > 0)
        .slice(0, MOST_MOVERS)
        .map(record),
      losers: changes
        .filter(({ change }) => change < 0)
        .slice(-MOST_MOVERS)
        .reverse()
        .map(record),
    };
    return c.json({ data });
  });
