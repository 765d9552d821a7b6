import { dayOf, listingTime } from './fundraising';
import { type Launchpad, sellersAt } from './launchpads';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

export type Launchpool = {
  /** Undefined when the project does it alone. */
  launchpad: Launchpad | undefined;
  start: number;
  end: number;
  /** What is given away, and keys of the coins that people lock for it. */
  tokens: number;
  stakes: string[];
};

/** Coins that an exchange gives to people who lock others there: some projects and a few of the younger coins. */
export function launchpoolOf(market: Market, coin: MarketCoin): Launchpool | undefined {
  const random = new Random(seedOf(`${coin.key} launchpool`));
  const listed = listingTime(market, coin);
  const isLikely = random.chance(coin.course ? 0.08 : 0.3);
  if (coin.platformIds.length === 0 || listed < Date.UTC(2020, 8, 1) || !isLikely) return undefined;
  const start = coin.course ? listed - 6 * DAY : dayOf(market.time) + random.whole(-3, 25) * DAY;
  // Exchanges hold launchpools on their own launchpads.
  const launchpad = random.pick(sellersAt(start).filter(({ type }) => type === 'IEO'));
  const isAlone = coin.lifeCycle === 'scheduled' || random.chance(0.2);
  return {
    launchpad: isAlone ? undefined : launchpad,
    start,
    end: start + 5 * DAY,
    tokens: Math.round(coin.supply.total * random.between(0.005, 0.03)),
    stakes: random.some(['bnb', 'usdcoin', 'ethereum', 'tether', 'solana'], random.whole(1, 3)),
  };
}

/** In tokens, for each who took part. */
export const averageReward = ({ tokens }: Launchpool) => Math.max(1, Math.round(tokens / 40_000));

export type CoinLaunchpool = Launchpool & { coin: MarketCoin };

/** Found once for each market. */
const known = new WeakMap<Market, CoinLaunchpool[]>();

export function allLaunchpools(market: Market): readonly CoinLaunchpool[] {
  let pools = known.get(market);
  if (!pools) {
    pools = market.coins.flatMap((coin) => {
      const pool = launchpoolOf(market, coin);
      return pool ? { ...pool, coin } : [];
    });
    known.set(market, pools);
  }
  return pools;
}
