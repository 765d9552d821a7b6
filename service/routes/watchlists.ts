import { Hono } from 'hono';

import type { TWatchList } from '@/core/records';

import { market } from '../data/live';
import { nextId } from '../users/accounts';
import { coinRecords } from '../users/coinPrices';
import { failure, findById, readBody, remove, signedIn, textOf, textsOf } from './requests';

const NAME_LENGTH = 45;

export const watchlistRoutes = new Hono()
  .get('/v0/user/watchlists', signedIn, (c) => c.json({ data: c.get('account').watchlists }))
  .get('/v0/user/watchlist/:id/coins', signedIn, (c) => {
    const { coins } = findById(c.get('account').watchlists, c.req.param('id'), 'Watchlist');
    return c.json({ data: coinRecords(coins.map(({ key }) => key)) });
  })
  .post('/v0/user/watchlist', signedIn, async (c) => {
    const body = await readBody(c.req);
    const watchlist: TWatchList = {
      id: nextId(),
      name: textOf(body, 'name', NAME_LENGTH),
      color: textOf(body, 'color', 9),
      coins: [],
      is_for_consolidated_vesting: body.isForConsolidatedVesting === true,
    };
    c.get('account').watchlists.push(watchlist);
    return c.json({ data: watchlist }, 201);
  })
  .patch('/v0/user/watchlist/:id', signedIn, async (c) => {
    const watchlist = findById(c.get('account').watchlists, c.req.param('id'), 'Watchlist');
    const body = await readBody(c.req);
    watchlist.name = textOf(body, 'name', NAME_LENGTH);
    watchlist.color = textOf(body, 'color', 9);
    const { coins: _, ...renamed } = watchlist;
    return c.json({ data: renamed });
  })
  .delete('/v0/user/watchlist/:id', signedIn, (c) => {
    const { watchlists } = c.get('account');
    remove(watchlists, findById(watchlists, c.req.param('id'), 'Watchlist'));
    return c.json({ data: true });
  })
  .patch('/v0/user/watchlist/:id/addCoins', signedIn, async (c) => {
    const watchlist = findById(c.get('account').watchlists, c.req.param('id'), 'Watchlist');
    const added = textsOf(await readBody(c.req), 'coinKeys');
    if (!added.every((key) => market().coin(key))) throw failure(404, 'Coin not found');
    const keys = new Set([...watchlist.coins.map(({ key }) => key), ...added]);
    watchlist.coins = [...keys].map((key) => ({ key }));
    return c.json({ data: watchlist });
  })
  .delete('/v0/user/watchlist/:id/removeCoins', signedIn, async (c) => {
    const watchlist = findById(c.get('account').watchlists, c.req.param('id'), 'Watchlist');
    const keys = textsOf(await readBody(c.req), 'coinKeys');
    watchlist.coins = watchlist.coins.filter(({ key }) => !keys.includes(key));
    return c.json({ data: watchlist });
  });
