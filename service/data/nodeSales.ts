import { dayOf, listingTime } from './fundraising';
import { type Launchpad, sellersAt } from './launchpads';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

export type NodeSale = {
  /** Undefined when the project sells on its own site. */
  launchpad: Launchpad | undefined;
  start: number;
  end: number;
  /** The later the tier, the dearer its nodes. */
  tiers: { tier: string; totalNodes: number; price: number }[];
  totalRaised: number;
};

/** Networks that sell their first nodes. */
export function nodeSaleOf(market: Market, coin: MarketCoin): NodeSale | undefined {
  const random = new Random(seedOf(`${coin.key} nodes`));
  const listed = listingTime(market, coin);
  const isLikely = random.chance(coin.course ? 0.1 : 0.4);
  if (coin.fundIds.length < 3 || listed < Date.UTC(2023, 0, 1) || !isLikely) return undefined;
  const start = coin.course ? listed - 80 * DAY : dayOf(market.time) + random.whole(-12, 30) * DAY;
  const launchpad = random.pick(sellersAt(start));
  const firstPrice = random.whole(2, 9) * 50;
  const tiers = [1, 2, 3, 4].map((tier) => ({
    tier: `Tier ${tier}`,
    totalNodes: 1500 - tier * 200,
    price: firstPrice + (tier - 1) * 75,
  }));
  const isAlone = coin.lifeCycle === 'scheduled' || random.chance(0.3);
  return {
    launchpad: isAlone ? undefined : launchpad,
    start,
    end: start + 7 * DAY,
    tiers,
    totalRaised: tiers.reduce((sum, { totalNodes, price }) => sum + totalNodes * price, 0),
  };
}

export type CoinNodeSale = NodeSale & { coin: MarketCoin };

/** Found once for each market. */
const known = new WeakMap<Market, CoinNodeSale[]>();

export function allNodeSales(market: Market): readonly CoinNodeSale[] {
  let sales = known.get(market);
  if (!sales) {
    sales = market.coins.flatMap((coin) => {
      const sale = nodeSaleOf(market, coin);
      return sale ? { ...sale, coin } : [];
    });
    known.set(market, sales);
  }
  return sales;
}
