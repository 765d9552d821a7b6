import type { TCoinVestingReply, TVestingAllocation } from '@/core/records';

import type { Sent } from '../Sent';
import { categories, MEME_CATEGORY_ID } from './catalogue';
import { listingTime } from './fundraising';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';
import { crowdsales } from './tokenSales';

type Unit = 'day' | 'month' | 'quarter';

/** How a part is released: some at once, the rest evenly over so many steps, the first at the end of a cliff. */
type Plan = { tge?: number; cliff?: number; steps: number; unit?: Unit; isLinear?: boolean };

/** A part without a plan isn't tracked, or gets what the others leave of the supply in circulation. */
type Part = { name: string; percent: number; plan?: Plan };

type Batch = { day: number; percent: number };
type Allocation = Part & { start: number; batches: Batch[]; hasFigures: boolean };

/** Shared by the public sale and the community, which gets what wasn't sold. */
const EVERYBODYS_PERCENT = 42;
const treasury: Part = { name: 'Treasury', percent: 14 };
const investors: Part = { name: 'Investors', percent: 16, plan: { cliff: 6, steps: 8, unit: 'quarter' } };
const others: Part[] = [
  { name: 'Team', percent: 18, plan: { cliff: 12, steps: 36, isLinear: true } },
  { name: 'Liquidity', percent: 6, plan: { tge: 100, steps: 0 } },
  { name: 'Advisors', percent: 4, plan: { tge: 10, cliff: 6, steps: 24, isLinear: true } },
];

/** Some projects sold to many groups, each on its own terms. */
const manyInvestors: Part[] = Array.from({ length: 16 }, (_, index) => ({
  name: `Private Round ${index + 1}`,
  percent: 1,
  plan: { tge: index % 4 ? 0 : 10, cliff: 3 + (index % 5) * 3, steps: 12 + (index % 3) * 6, isLinear: true },
}));

/** Coins that never hand out a fixed number have no schedule. */
const unscheduled = new Set([
  MEME_CATEGORY_ID,
  ...categories.filter(({ slug }) => /^(currency|stablecoin|wrapped-asset)$/.test(slug)).map(({ id }) => id),
]);

/** Schedules share out all the tokens that there can be. */
export const largestSupply = ({ supply }: MarketCoin) => supply.max ?? supply.total;

const startOfDay = (time: number) => Math.floor(time / DAY) * DAY;

function monthsAfter(time: number): (months: number) => number {
  const date = new Date(time);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
  const day = Math.min(28, date.getUTCDate());
  return (months) => Date.UTC(year, month + months, day);
}

/** The days of a plan and what is released on them, in percent of the part. */
function follow({ tge = 0, cliff = 0, steps, unit = 'month' }: Plan, start: number): Batch[] {
  const later = monthsAfter(start);
  const months = unit === 'quarter' ? 3 : 1;
  return [
    ...(tge ? [{ day: start, percent: tge }] : []),
    ...Array.from({ length: steps }, (_, step) => ({
      day: later((cliff || months) + step * months),
      percent: (100 - tge) / steps,
    })),
  ];
}

/** Releases `share` of a part by today and goes on at about the same pace. */
function reach(share: number, start: number, today: number, unit: Unit): Batch[] {
  const later = monthsAfter(start);
  const dayOf = (step: number) => (unit === 'day' ? start + step * DAY : later(step));
  const batches: Batch[] = [];
  while (dayOf(batches.length) < today) batches.push({ day: dayOf(batches.length), percent: 0 });
  const past = batches.length;
  const ahead = Math.min(past * 2 + 6, Math.max(1, Math.round((past * (1 - share)) / share)));
  for (let step = past; step < past + ahead; step++) batches.push({ day: dayOf(step), percent: 0 });
  batches.forEach((batch, step) => {
    batch.percent = step < past ? (share * 100) / past : ((1 - share) * 100) / ahead;
  });
  return batches;
}

const releasedBy = (today: number, batches: Batch[]) =>
  batches.reduce((sum, { day, percent }) => (day < today ? sum + percent : sum), 0) / 100;

/** The community's part, and that of the public sale if there was one. */
function everybodysParts(market: Market, coin: MarketCoin): [rest: Part, sold: Part[]] {
  const tokens = crowdsales(market, coin).reduce((sum, { tokensForSale }) => sum + (tokensForSale ?? 0), 0);
  const percent = Math.round((tokens / largestSupply(coin)) * 1e4) / 100;
  return [
    { name: 'Ecosystem & Community', percent: Math.round((EVERYBODYS_PERCENT - percent) * 100) / 100 },
    percent ? [{ name: 'Public Sale', percent, plan: { tge: 25, steps: 6 } }] : [],
  ];
}

/** What the schedule has released by today adds up to the supply in circulation. */
function allocationsOf(market: Market, coin: MarketCoin): Allocation[] | undefined {
  const circulating = coin.supply.available / largestSupply(coin);
  const isFollowed = coin.course && (coin.hasLogo || coin.fundIds.length > 1);
  if (!isFollowed || unscheduled.has(coin.categoryId) || circulating < 0.05) return undefined;
  // Old coins with a network of their own were all released long ago, and nobody wrote down how.
  if (circulating === 1 && !coin.platformIds.length) return undefined;

  const random = new Random(seedOf(`${coin.key} vesting`));
  const start = startOfDay(listingTime(market, coin));
  const today = startOfDay(market.time);
  const unit: Unit = random.chance(0.1) && today - start < 3 * 365 * DAY ? 'day' : 'month';
  const isTreasuryFollowed = random.chance(0.6);
  const [rest, sold] = everybodysParts(market, coin);
  const planned = [...sold, ...others, ...(random.chance(0.05) ? manyInvestors : [investors])].map(
    (part) => ({
      ...part,
      start: monthsAfter(start)(part.plan?.cliff ?? 0),
      batches: follow(part.plan ?? { steps: 1 }, start),
      hasFigures: true,
    }),
  );

  const plannedShare = planned.reduce(
    (sum, { batches, percent }) => sum + releasedBy(today, batches) * percent,
    0,
  );
  const open = { start, hasFigures: true };
  const paced = { ...rest, ...open, plan: { steps: 0, unit, isLinear: true } };
  const shareOf = (percent: number) => (circulating * 100 - plannedShare) / percent;
  const unknown: Allocation[] = random.chance(0.1)
    ? [
        {
          name: 'Airdrop',
          percent: 0,
          start,
          batches: follow({ tge: 100, steps: 0 }, start),
          hasFigures: false,
        },
      ]
    : [];

  if (!isTreasuryFollowed && isShare(shareOf(rest.percent))) {
    const batches = reach(shareOf(rest.percent), start, today, unit);
    return [{ ...paced, batches }, ...planned, { ...treasury, ...open, batches: [] }, ...unknown];
  }
  const share = shareOf(rest.percent + treasury.percent);
  if (isShare(share)) {
    return [
      { ...paced, batches: reach(share, start, today, unit) },
      { ...treasury, ...open, batches: reach(share, start, today, 'month') },
      ...planned,
      ...unknown,
    ];
  }
  // A coin that has released more or less than its plans say has kept to none of them.
  if (circulating > 0.95 && circulating < 1) return undefined;
  return [rest, treasury, investors, ...sold, ...others].map((part) => ({
    ...part,
    ...open,
    batches: reach(circulating, start, today, 'month').filter(({ percent }) => percent > 0),
  }));
}

const isShare = (share: number) => share > 0.03 && share < 0.97;

/** How many of a coin's tokens circulated at a moment. Without a schedule it is taken to have been as many as today. */
export function supplyOf(market: Market, coin: MarketCoin): (time: number) => number {
  const { available } = coin.supply;
  const allocations = allocationsOf(market, coin);
  if (!allocations) return () => available;
  // What is released on a day counts from the next one on, but there is no market without the first tokens.
  const firstDay = startOfDay(listingTime(market, coin)) + DAY;
  const releasedAt = (time: number) => {
    const day = Math.max(firstDay, startOfDay(time));
    return allocations.reduce((sum, { percent, batches }) => sum + percent * releasedBy(day, batches), 0);
  };
  const releasedNow = releasedAt(market.time);
  return (time) => (available * releasedAt(time)) / releasedNow;
}

export const hasVesting = (market: Market, coin: MarketCoin) => allocationsOf(market, coin) !== undefined;

const initialSupplies = new WeakMap<MarketCoin, number>();

/** How many tokens have been released when trade begins; without a schedule, a tenth of all. Lists are sorted by it. */
export function initialSupplyOf(market: Market, coin: MarketCoin) {
  const known = initialSupplies.get(coin);
  if (known !== undefined) return known;
  const first = hasVesting(market, coin) && supplyOf(market, coin)(listingTime(market, coin));
  const supply = Math.round(first || coin.supply.total * 0.1);
  initialSupplies.set(coin, supply);
  return supply;
}

/** Of a few coins only the shares are known, not the supply. */
export const hasKnownSupply = ({ key }: MarketCoin) => seedOf(`${key} supply`) % 50 !== 0;

/** The release schedule of a coin; nothing for one without. */
export function vestingOf(market: Market, coin: MarketCoin): Sent<TCoinVestingReply['data']> | undefined {
  const allocations = allocationsOf(market, coin);
  if (!allocations) return undefined;
  const start = startOfDay(listingTime(market, coin));
  const startDate = new Date(start).toISOString();

  return {
    allocations: allocations.map((allocation): Sent<TVestingAllocation> => {
      const { name, percent, plan, batches, hasFigures } = allocation;
      const steps = batches.filter(({ day }) => day > start).length;
      const { unit = 'month', isLinear = false } = plan ?? { isLinear: true };
      return {
        name,
        tokens: hasFigures ? Math.round((largestSupply(coin) * percent) / 100) : null,
        tokens_percent: hasFigures ? percent : null,
        unlock_type: !batches.length ? null : isLinear ? 'linear' : 'nonlinear',
        batches: batches.map(({ day, percent: unlock_percent }) => ({
          date: new Date(day).toISOString(),
          unlock_percent: Math.round(unlock_percent * 1e6) / 1e6,
          is_tge: day === start,
        })),
        round_date: new Date(allocation.start).toISOString(),
        unlock_frequency_type: batches.length ? unit : null,
        unlock_frequency_value: batches.length ? 1 : null,
        vesting_duration_type: batches.length ? unit : null,
        vesting_duration_value: batches.length ? Math.max(1, steps) : null,
      };
    }),
    vesting: {
      total_start_date: startDate,
      tge_start_date: startDate,
      links: [`https://docs.${coin.key}.example/tokenomics`],
    },
  };
}

export type UnlockState = {
  date: string;
  inDays: number;
  /** What each allocation releases on that day. */
  nextUnlocks: { tokens: number }[];
  tokens: number;
  unlocked: number;
  locked: number;
};

const known = new WeakMap<MarketCoin, { day: number; unlock: UnlockState | undefined }>();

/**
 * How many of a coin's tokens have been released, and what comes next; undefined when nothing does. It is worked out
 * once a day.
 */
export function nextUnlock(market: Market, coin: MarketCoin): UnlockState | undefined {
  const day = startOfDay(market.time);
  const last = known.get(coin);
  if (last?.day === day) return last.unlock;
  const unlock = findNextUnlock(market, coin, day);
  known.set(coin, { day, unlock });
  return unlock;
}

function findNextUnlock(market: Market, coin: MarketCoin, today: number): UnlockState | undefined {
  const followed = (allocationsOf(market, coin) ?? []).filter(({ hasFigures }) => hasFigures);
  let next = Infinity;
  for (const { batches } of followed) {
    for (const { day } of batches) if (day >= today && day < next) next = day;
  }
  if (next === Infinity) return undefined;

  let unlocked = 0;
  let all = 0;
  const nextUnlocks: { tokens: number }[] = [];
  for (const { percent, batches } of followed) {
    const size = (largestSupply(coin) * percent) / 100;
    if (batches.length) all += size;
    unlocked += size * releasedBy(today, batches);
    const percents = batches.filter(({ day }) => day === next).map((batch) => batch.percent);
    if (percents.length) {
      nextUnlocks.push({ tokens: (size * percents.reduce((sum, value) => sum + value, 0)) / 100 });
    }
  }
  return {
    date: new Date(next).toISOString(),
    inDays: (next - today) / DAY,
    nextUnlocks,
    tokens: nextUnlocks.reduce((sum, { tokens }) => sum + tokens, 0),
    unlocked,
    locked: all - unlocked,
  };
}

/** All coins of which tokens are still to come. */
export const upcomingUnlocks = (market: Market) =>
  market.coins.flatMap((coin): [MarketCoin, UnlockState][] => {
    const unlock = nextUnlock(market, coin);
    return unlock && hasKnownSupply(coin) ? [[coin, unlock]] : [];
  });
