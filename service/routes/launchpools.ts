import { Hono } from 'hono';

import { CrowdsaleStatus } from '@/core/enums';
import type { TLaunchpoolListItem, TNodeSaleListItem, TPage, TSaleName } from '@/core/records';

import { xScoreOf } from '../coinRecords';
import { saleStatus } from '../data/fundraising';
import { fundsOf } from '../data/funds';
import type { Launchpad } from '../data/launchpads';
import { allLaunchpools, averageReward, type CoinLaunchpool } from '../data/launchpools';
import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { allNodeSales, type CoinNodeSale } from '../data/nodeSales';
import { pageOf, sortedBy } from '../listFilters';
import { pictureUrl } from '../pictures';
import { type Body, isRecord, listOf, oneOf, readBody } from './requests';

type Event = { coin: MarketCoin; launchpad: Launchpad | undefined; start: number; end: number };

const statuses = Object.values(CrowdsaleStatus);

/** The next to begin or to end comes first, and of past ones the latest. */
function ofStatus<Row extends Event>(rows: readonly Row[], query: Body): Row[] {
  const status = oneOf(query, 'type', statuses);
  const isPast = status === CrowdsaleStatus.PAST;
  return sortedBy(
    rows.filter(({ start, end }) => saleStatus(market().time, start, end) === status),
    ({ start, end }) => (status === CrowdsaleStatus.UPCOMING ? start : end),
    !isPast,
  );
}

const namesOf = (rows: readonly Event[]): TSaleName[] =>
  rows.map(({ coin: { key, name } }) => ({ key, name }));

function page<Row extends Event, Item>(
  rows: readonly Row[],
  query: Body,
  keys: readonly unknown[] | undefined,
  write: (row: Row) => Item,
): TPage<Item> {
  const wanted = keys && new Set(keys);
  const found = ofStatus(rows, query).filter(({ coin }) => !wanted || wanted.has(coin.key));
  return { data: pageOf(found, query).map(write), total: found.length };
}

const project = ({ coin, launchpad, start, end }: Event) => ({
  key: coin.key,
  name: coin.name,
  symbol: coin.symbol,
  image: pictureUrl('coins', coin.key),
  when: new Date(start).toISOString(),
  till: new Date(end).toISOString(),
  launchpads: launchpad ? [{ name: launchpad.name, image: pictureUrl('logos', launchpad.name) }] : [],
  funds: fundsOf(coin).map(({ name }) => ({ name, image: pictureUrl('logos', name) })),
  twitterData: { twitterScore: xScoreOf(coin).twitterScore },
});

/** What so many tokens are worth, to the cent. */
const worth = (tokens: number, price: number | undefined) =>
  price === undefined ? undefined : Math.round(tokens * price * 100) / 100;

const launchpool = (pool: CoinLaunchpool): TLaunchpoolListItem => ({
  ...project(pool),
  allocation: { value: pool.tokens, symbol: pool.coin.symbol },
  pools: pool.stakes.map((key) => ({ coins: [{ image: pictureUrl('coins', key) }] })),
  price: pool.coin.price?.toString(),
  avgReward: worth(averageReward(pool), pool.coin.price),
  athReward: worth(averageReward(pool), pool.coin.high?.price),
});

const nodeSale = (sale: CoinNodeSale): TNodeSaleListItem => {
  const prices = sale.tiers.map(({ price }) => price);
  return {
    ...project(sale),
    totalRaise: sale.totalRaised,
    nodePriceFrom: Math.min(...prices),
    nodePriceTo: Math.max(...prices),
  };
};

export const launchpoolRoutes = new Hono()
  .get('/v0/launchpools/names', (c) => c.json(namesOf(ofStatus(allLaunchpools(market()), c.req.query()))))
  .get('/mobile/v1/launchpool/table', (c) => {
    const { coins, ...query } = c.req.query();
    return c.json(
      page(allLaunchpools(market()), query, coins === undefined ? undefined : listOf(coins), launchpool),
    );
  })
  .get('/v0/node-sale/names', (c) => c.json(namesOf(ofStatus(allNodeSales(market()), c.req.query()))))
  .post('/mobile/v1/node-sale/table', async (c) => {
    const body = await readBody(c.req);
    const coins = isRecord(body.filter) ? body.filter.coins : undefined;
    return c.json(page(allNodeSales(market()), body, Array.isArray(coins) ? coins : undefined, nodeSale));
  });
