import { Hono } from 'hono';

import { listCoins } from '../data/coinList';
import { market } from '../data/live';
import { percentChange } from '../data/market';
import { pictureUrl } from '../pictures';

export const coinRoutes = new Hono().get('/mobile/v1/coins', (c) => {
  const { coins, total, period } = listCoins(market().coins, market().time, c.req.query());
  return c.json({
    data: coins.map((coin) => ({
      key: coin.key,
      name: coin.name,
      symbol: coin.symbol,
      rank: coin.rank,
      icon: pictureUrl('coins', coin.key),
      price: coin.price && { USD: coin.price },
      percentChange: percentChange(coin, period),
      marketCap: coin.marketCap,
      volume24h: coin.volume24h,
      athData: coin.high && { date: new Date(coin.high.time).toISOString(), USD: coin.high.price },
      atlData: coin.low && { dateUSD: new Date(coin.low.time).toISOString(), USD: coin.low.price },
    })),
    meta: { count: total },
  });
});
