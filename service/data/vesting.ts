import type { TCoinVestingReply, TVestingAllocation, TVestingBatch } from '@/core/records';

import { categories, MEME_CATEGORY_ID } from './catalogue';
import { listingTime } from './fundraising';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

/** How a supply is usually split, with the months over which each part is released. */
const parts: [name: string, percent: number, months: number][] = [
  ['Ecosystem & Community', 34, 48],
  ['Team', 18, 36],
  ['Investors', 16, 24],
  ['Treasury', 14, 48],
  ['Public Sale', 8, 6],
  ['Advisors', 4, 24],
  ['Liquidity', 6, 3],
];

/** Coins that have all their tokens, or never hand out a fixed number, have no schedule. */
const unscheduled = new Set([
  MEME_CATEGORY_ID,
  ...categories.filter(({ slug }) => /^(currency|stablecoin|wrapped-asset)$/.test(slug)).map(({ id }) => id),
]);

const startOfDay = (time: number) => Math.floor(time / DAY) * DAY;

const monthsAfter = (time: number, months: number) => {
  const date = new Date(time);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months, Math.min(28, date.getUTCDate()));
};

const round = (percent: number) => Math.round(percent * 1e6) / 1e6;

/**
 * The release schedule of a coin; nothing for one without. What it has released by today adds up to the supply in
 * circulation.
 */
export function vestingOf(market: Market, coin: MarketCoin): TCoinVestingReply['data'] | undefined {
  const { available, total } = coin.supply;
  const released = available / total;
  if (!coin.course || unscheduled.has(coin.categoryId) || released < 0.05 || released > 0.95)
    return undefined;

  const random = new Random(seedOf(`${coin.key} vesting`));
  const start = monthsAfter(listingTime(market, coin), 0);
  const today = startOfDay(market.time);

  // A public sale is released earlier than a team's part; the two differences cancel out.
  const early = Math.min(8 * (1 - released), 18 * released) * random.between(0.4, 0.9);
  const releasedOf: Record<string, number> = {
    'Public Sale': released + early / 8,
    Team: released - early / 18,
  };

  const allocations = parts.map(([name, percent, months]): TVestingAllocation => {
    const share = releasedOf[name] ?? released;
    const past: number[] = [];
    for (let month = 0; month <= months && monthsAfter(start, month) < today; month++) {
      past.push(monthsAfter(start, month));
    }
    const ahead: number[] = [];
    for (let month = past.length; ahead.length < Math.max(6, months - past.length); month++) {
      const date = monthsAfter(start, month);
      if (date >= today) ahead.push(date);
    }
    const batch = (date: number, unlock: number): TVestingBatch => ({
      date: new Date(date).toISOString(),
      unlock_percent: round(unlock),
      is_tge: date === start,
    });
    return {
      name,
      tokens: Math.round((total * percent) / 100),
      tokens_percent: percent,
      unlock_type: months > 6 ? 'linear' : 'nonlinear',
      batches: [
        ...past.map((date) => batch(date, (share * 100) / past.length)),
        ...ahead.map((date) => batch(date, ((1 - share) * 100) / ahead.length)),
      ].filter(({ unlock_percent }) => unlock_percent > 0),
      round_date: new Date(start).toISOString(),
      unlock_frequency_type: 'month',
      unlock_frequency_value: 1,
      vesting_duration_type: 'month',
      vesting_duration_value: past.length + ahead.length,
    };
  });
  return {
    allocations,
    vesting: {
      total_start_date: new Date(start).toISOString(),
      tge_start_date: new Date(start).toISOString(),
      links: [`https://docs.${coin.key}.example/tokenomics`],
    },
  };
}

/** The nearest day on which tokens are released, with their number. */
export function nextUnlock(market: Market, coin: MarketCoin) {
  const today = new Date(startOfDay(market.time)).toISOString();
  const ahead = (vestingOf(market, coin)?.allocations ?? []).flatMap(({ tokens, batches }) =>
    batches
      .filter(({ date }) => date >= today)
      .map(({ date, unlock_percent }) => ({ date, tokens: ((tokens ?? 0) * unlock_percent) / 100 })),
  );
  const date = ahead.map((batch) => batch.date).sort()[0];
  if (!date) return undefined;
  const tokens = ahead.filter((batch) => batch.date === date).reduce((sum, batch) => sum + batch.tokens, 0);
  return { date, tokens, inDays: Math.round((Date.parse(date) - Date.parse(today)) / DAY) };
}
