import { CrowdsaleStatus, CrowdsaleType } from '@/core/enums';
import type { TCrowdsale } from '@/core/records';

import { MEME_CATEGORY_ID } from './catalogue';
import {
  dayOf,
  fundingRounds,
  isoDay,
  listingTime,
  returnOn,
  roundSum,
  salePrice,
  saleStatus,
} from './fundraising';
import { launchpads, sellersAt } from './launchpads';
import { type Launchpool, launchpoolOf } from './launchpools';
import type { Market, MarketCoin } from './market';
import { type NodeSale, nodeSaleOf } from './nodeSales';
import { DAY } from './prices';
import { Random, seedOf } from './random';

/** `sale` follows the clock and the coin's price: its status and returns are worked out when they are read. */
type CoinSale = { coin: MarketCoin; sale: TCrowdsale };

type SaleFacts = Pick<
  TCrowdsale,
  'type' | 'start' | 'end' | 'tokensForSale' | 'lockupPeriod' | 'idoPlatformKey'
> & {
  price?: number | undefined;
  raise?: number | undefined;
  /** Given where no date decides it. */
  status?: CrowdsaleStatus;
};

function follow(market: Market, coin: MarketCoin, facts: SaleFacts): CoinSale {
  const { price, raise, status, ...rest } = facts;
  const from = rest.start ? Date.parse(rest.start) : undefined;
  const till = rest.end ? Date.parse(rest.end) : undefined;
  const statusNow = () =>
    from === undefined ? (status ?? CrowdsaleStatus.UPCOMING) : saleStatus(market.time, from, till);
  const sale: TCrowdsale = {
    id: (seedOf(`${coin.key} ${rest.idoPlatformKey} ${rest.type}`) % 9_000_000) + 1,
    ...rest,
    get status() {
      return statusNow();
    },
    get isClosed() {
      return statusNow() === CrowdsaleStatus.PAST;
    },
    isSponsored: false,
    price: price === undefined ? undefined : { USD: price },
    raise: raise === undefined ? undefined : { USD: raise },
    get roi() {
      return returnOn(coin.price, price);
    },
    get athRoi() {
      return returnOn(coin.high?.price, price);
    },
  };
  return { coin, sale };
}

/** When a coin's public sales begin: what trades has them behind it, what is announced has one running or ahead. */
function startsOf(market: Market, coin: MarketCoin, random: Random, length: number): number[] {
  const today = dayOf(market.time);
  switch (coin.lifeCycle) {
    case 'crowdsale': {
      const running = today - random.whole(0, 3) * DAY;
      // Some have sold a first part elsewhere, others will go on somewhere else.
      if (random.chance(0.35)) return [running, running - random.whole(50, 200) * DAY - length];
      return random.chance(0.35) ? [running, running + random.whole(15, 45) * DAY] : [running];
    }
    case 'scheduled':
      return [today + random.whole(2, 40) * DAY];
    case 'funding':
      return random.chance(0.4) ? [today + random.whole(1, 90) * DAY] : [];
    default: {
      const usual = coin.platformIds.length === 0 ? 0.3 : 0.9;
      // In the first years few sold to everybody.
      const isEarly = listingTime(market, coin) < Date.UTC(2017, 0, 1);
      if (!random.chance(isEarly ? usual / 4 : usual)) return [];
      const first = listingTime(market, coin) - random.whole(1, 14) * DAY - length;
      return random.chance(0.25) ? [first, first + DAY] : [first];
    }
  }
}

/** The smallest worth of all tokens, in dollars, for which there is a sale. */
const SMALLEST_WORTH = 500_000;
/** The smallest part of the tokens that is sold. */
const SMALLEST_SHARE = 0.001;

function publicSales(market: Market, coin: MarketCoin): SaleFacts[] {
  if (coin.categoryId === MEME_CATEGORY_ID) return [];
  const random = new Random(seedOf(`${coin.key} crowdsale`));
  const length = random.whole(5, 10) * DAY;
  const starts = startsOf(market, coin, random, length);
  const places = random.some(sellersAt(Math.min(...starts)), starts.length);
  const isAlone = coin.lifeCycle === 'scheduled';
  const price = Number(salePrice(market, coin).toPrecision(3));
  const worth = price * coin.supply.total;
  if (worth < SMALLEST_WORTH) return [];
  return places.map(({ key, type }, index) => {
    const start = starts[index] ?? market.time;
    const wanted = Math.min(10 ** random.between(5, 6.6), worth * random.between(0.03, 0.15));
    const share = Math.max(SMALLEST_SHARE, Math.round((wanted / worth) * 1e4) / 1e4);
    const tokensForSale = Math.round(coin.supply.total * share);
    const isAhead = start > market.time;
    // Days that are still open, and days that nobody remembers.
    const isUndated = random.chance(isAhead ? 0.15 : coin.course ? 0.02 : 0);
    return {
      // A project without a launchpad sells by itself.
      type: isAlone ? CrowdsaleType.ICO : type,
      start: isUndated ? undefined : isoDay(start),
      end: isUndated || (isAhead && random.chance(0.2)) ? undefined : isoDay(start + length),
      status: isAhead ? CrowdsaleStatus.UPCOMING : CrowdsaleStatus.PAST,
      price: random.chance(isAhead ? 0.25 : 0.03) ? undefined : price,
      raise: random.chance(isAhead ? 0.15 : 0.03) ? undefined : roundSum(price * tokensForSale),
      tokensForSale,
      lockupPeriod: random.pick([
        'No lock-up',
        '20% at TGE, 6 months linear',
        '10% at TGE, 12 months linear',
      ]),
      idoPlatformKey: isAlone ? undefined : key,
    };
  });
}

/** What launchpads give and sell besides: tokens for a stake, and the right to run a node. */
function otherSales(market: Market, coin: MarketCoin): SaleFacts[] {
  const pool = launchpoolOf(market, coin);
  const nodes = nodeSaleOf(market, coin);
  const sales: SaleFacts[] = [];
  if (pool?.launchpad) {
    sales.push({ type: CrowdsaleType.Launchpool, ...placeOf(pool), tokensForSale: pool.tokens });
  }
  if (nodes?.launchpad) {
    sales.push({ type: CrowdsaleType.NODE_SALE, ...placeOf(nodes), raise: nodes.totalRaised });
  }
  return sales;
}

const placeOf = ({ launchpad, start, end }: Launchpool | NodeSale) => ({
  start: isoDay(start),
  end: isoDay(end),
  idoPlatformKey: launchpad?.key,
});

type Sales = {
  all: readonly CoinSale[];
  ofCoin: Map<MarketCoin, CoinSale[]>;
  ofLaunchpad: Map<string, CoinSale[]>;
};

/** Made once for each market. */
const known = new WeakMap<Market, Sales>();

const latestFirst = (a: CoinSale, b: CoinSale) => (b.sale.start ?? '').localeCompare(a.sale.start ?? '');

function salesOf(market: Market): Sales {
  let sales = known.get(market);
  if (!sales) {
    const ofCoin = new Map(
      market.coins.map((coin) => [
        coin,
        [...publicSales(market, coin), ...otherSales(market, coin)].map((facts) =>
          follow(market, coin, facts),
        ),
      ]),
    );
    const all = [...ofCoin.values()].flat().sort(latestFirst);
    sales = { all, ofCoin, ofLaunchpad: new Map(launchpads.map(({ key }) => [key, []])) };
    for (const entry of all) sales.ofLaunchpad.get(entry.sale.idoPlatformKey ?? '')?.push(entry);
    known.set(market, sales);
  }
  return sales;
}

/** Every sale of the market, launchpools and node sales too: the latest first, undated ones last. */
export const allTokenSales = (market: Market) => salesOf(market).all;

export const tokenSalesOfLaunchpad = (market: Market, key: string): readonly CoinSale[] =>
  salesOf(market).ofLaunchpad.get(key) ?? [];

/** All sales of a coin. */
export const tokenSales = (market: Market, coin: MarketCoin): TCrowdsale[] =>
  (salesOf(market).ofCoin.get(coin) ?? []).map(({ sale }) => sale);

const others: string[] = [CrowdsaleType.Launchpool, CrowdsaleType.NODE_SALE];

/** The sales of a coin's tokens to everybody; its page gets launchpools and node sales on their own. */
export const crowdsales = (market: Market, coin: MarketCoin) =>
  tokenSales(market, coin).filter(({ type }) => !others.includes(type));

/** What a coin has raised in its rounds, its public sales and its node sale, in dollars; undefined if nobody said. */
export const totalRaiseOf = (market: Market, coin: MarketCoin) =>
  [
    ...fundingRounds(market, coin).map(({ raise }) => raise),
    ...crowdsales(market, coin).map(({ raise }) => Number(raise?.USD ?? 0)),
    nodeSaleOf(market, coin)?.totalRaised,
  ].reduce<number>((sum, raise) => sum + (raise ?? 0), 0) || undefined;
