import { CrowdsaleStatus, FundingRoundTypes } from '@/core/enums';
import type { TFundingRound, TReturnOnSale } from '@/core/records';

import { pictureUrl } from '../pictures';
import { type Fund, fundsOf } from './funds';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

/** The way of most projects, from the first money on. */
const stages = [
  FundingRoundTypes.Angel,
  FundingRoundTypes.PreSeed,
  FundingRoundTypes.Seed,
  FundingRoundTypes.ExtendedSeed,
  FundingRoundTypes.Strategic,
  FundingRoundTypes.SeriesA,
  FundingRoundTypes.SeriesB,
  FundingRoundTypes.SeriesC,
  FundingRoundTypes.SeriesD,
];
const otherStages = [
  FundingRoundTypes.Undisclosed,
  FundingRoundTypes.Undisclosed,
  FundingRoundTypes.PrivateTokenSase,
  FundingRoundTypes.Grant,
  FundingRoundTypes.TreasuryDiversification,
  FundingRoundTypes.MA,
];

export const dayOf = (time: number) => Math.floor(time / DAY) * DAY;

export const isoDay = (time: number) => new Date(dayOf(time)).toISOString();

/** Where a sale stands at a moment. It runs until its last day is over. */
export function saleStatus(now: number, start: number, end = Infinity) {
  if (dayOf(end) < dayOf(now)) return CrowdsaleStatus.PAST;
  return start <= now ? CrowdsaleStatus.ACTIVE : CrowdsaleStatus.UPCOMING;
}

export const roundSum = (sum: number) => {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(sum)) - 1);
  return Math.round(sum / unit) * unit;
};

/** What became of a sale price, in the words of the service. */
export function returnOn(price: number | undefined, salePrice: number | undefined) {
  if (!price || !salePrice) return undefined;
  const ratio = price / salePrice;
  const words: TReturnOnSale = {
    value: `${ratio.toFixed(ratio < 10 ? 2 : 1)}x`,
    percentChange: `${((ratio - 1) * 100).toFixed(1)}%`,
  };
  return words;
}

/** The day on which a coin began to trade, or on which a project wants to. */
export function listingTime(market: Market, coin: MarketCoin) {
  if (coin.course) return coin.course.launched;
  const random = new Random(seedOf(`${coin.key} listing`));
  return dayOf(market.time) + random.whole(20, 200) * DAY;
}

/** The price at which people bought before trading began. */
export function salePrice(market: Market, coin: MarketCoin) {
  const random = new Random(seedOf(`${coin.key} sale`));
  const first = market.firstPrice(coin) ?? 10 ** random.between(7, 8.5) / coin.supply.total;
  return first * random.between(0.15, 0.85);
}

export type Round = Omit<TFundingRound, 'investors' | 'raise' | 'price_usd' | 'roi' | 'athRoi'> & {
  coin: MarketCoin;
  /** Undefined when nobody said how much. */
  raise: number | undefined;
  price_usd: number | undefined;
  funds: { fund: Fund; isLead: boolean }[];
};

/** The largest part of all tokens that a single round sells. */
const LARGEST_SHARE = 0.25;

/** Every fund of the coin took part in one of its rounds. The latest comes first. */
function makeRounds(market: Market, coin: MarketCoin): Round[] {
  const investors = fundsOf(coin);
  if (investors.length === 0) return [];
  const random = new Random(seedOf(`${coin.key} funding`));
  // In most coins few invest at a time, in some many.
  const atOnce = seedOf(coin.key) % 4 === 0 ? 8 : 3;
  const count = Math.min(stages.length, Math.max(1, Math.ceil(investors.length / atOnce)));
  const skipped = Math.floor(random.next() ** 1.5 * (stages.length - count + 1));
  const publicPrice = salePrice(market, coin);
  const listed = listingTime(market, coin);
  // Most raise before their coin trades, some go on afterwards.
  let date = !coin.course
    ? market.time - random.next() ** 2 * 150 * DAY
    : random.chance(0.25)
      ? random.between(listed, market.time)
      : listed - random.whole(30, 160) * DAY;
  let raise = 10 ** random.between(5.9, 7.1) * (1 + (skipped + count) / 3);

  return stages
    .slice(skipped, skipped + count)
    .reverse()
    .map((stage, fromLast) => {
      const type = random.chance(0.07) ? random.pick(otherStages) : stage;
      const sum = random.chance(0.06) ? undefined : roundSum(raise);
      const tokenPrice = Number((publicPrice * 0.7 ** (fromLast + 1)).toPrecision(3));
      // Whoever pays more than that part is worth gets a part of the company instead.
      const sellsTokens = date < listed && raise < tokenPrice * coin.supply.total * LARGEST_SHARE;
      const price = sellsTokens && random.chance(0.8) ? tokenPrice : undefined;
      const round: Round = {
        coin,
        type,
        // Of early rounds nobody remembers the day.
        date: fromLast > 3 ? undefined : isoDay(date),
        showOnlyYear: random.chance(0.08),
        raise: sum,
        valuation: sum && random.chance(0.5) ? roundSum(raise * random.between(6, 14)) : undefined,
        price_usd: price,
        tokens_for_sale: price && sum ? String(Math.round(sum / price)) : undefined,
        lockup_period: price
          ? random.pick(['6 months cliff, 18 months linear', '12 months cliff, 24 months linear'])
          : undefined,
        linkToAnnouncement: `https://news.${coin.key}.example/${type.toLowerCase().replace(/[^a-z]+/g, '-')}`,
        funds: investors
          .filter((_, index) => index % count === fromLast)
          .map((fund, index) => ({ fund, isLead: random.chance([0.8, 0.2][index] ?? 0) }))
          .sort((one, other) => Number(other.isLead) - Number(one.isLead)),
      };
      date -= random.whole(120, 420) * DAY;
      raise *= random.between(0.25, 0.5);
      return round;
    })
    .map((round, index, rounds) => rememberYear(round, rounds[index + 1]));
}

const yearOf = ({ date }: Round) => date?.slice(0, 4);

/** A round of which only the year is known is dated to its beginning, unless an older one of that year follows. */
function rememberYear(round: Round, older?: Round): Round {
  const year = yearOf(round);
  if (!round.showOnlyYear || !year) return round;
  if (older && yearOf(older) === year) return { ...round, showOnlyYear: false };
  return { ...round, date: `${year}-01-01T00:00:00.000Z` };
}

const latestFirst = (a: Round, b: Round) => (b.date ?? '').localeCompare(a.date ?? '');

type Rounds = { all: readonly Round[]; ofCoin: Map<MarketCoin, Round[]>; ofFund: Map<Fund, Round[]> };

/** Made once for each market: they don't depend on today's prices. */
const known = new WeakMap<Market, Rounds>();

function roundsOf(market: Market): Rounds {
  let rounds = known.get(market);
  if (!rounds) {
    const ofCoin = new Map(market.coins.map((coin) => [coin, makeRounds(market, coin)]));
    const all = [...ofCoin.values()].flat().sort(latestFirst);
    rounds = { all, ofCoin, ofFund: new Map() };
    for (const round of all) {
      for (const { fund } of round.funds) {
        const own = rounds.ofFund.get(fund);
        if (own) own.push(round);
        else rounds.ofFund.set(fund, [round]);
      }
    }
    known.set(market, rounds);
  }
  return rounds;
}

/** Every funding round of the market, the latest first, undated ones last. */
export const allFundingRounds = (market: Market) => roundsOf(market).all;

/** A coin's rounds, the latest first. */
export const fundingRounds = (market: Market, coin: MarketCoin): readonly Round[] =>
  roundsOf(market).ofCoin.get(coin) ?? [];

/** The rounds that a fund took part in, the latest first. */
export const fundingRoundsOfFund = (market: Market, fund: Fund): readonly Round[] =>
  roundsOf(market).ofFund.get(fund) ?? [];

/** A coin's rounds as its page reads them: investors by tier, and some sums as texts. */
export function tieredRounds(market: Market, coin: MarketCoin): TFundingRound[] {
  return fundingRounds(market, coin).map(({ funds, coin: _, ...round }, index) => {
    const investors: TFundingRound['investors'] = {};
    for (const { fund, isLead } of funds) {
      (investors[`tier${fund.tier}`] ??= []).push({
        slug: fund.slug,
        name: fund.name,
        logo: pictureUrl('logos', fund.name),
        type: isLead ? 'LEAD' : 'NORMAL',
      });
    }
    return {
      ...round,
      raise: index % 2 && round.raise ? String(round.raise) : round.raise,
      roi: returnOn(coin.price, round.price_usd),
      athRoi: returnOn(coin.high?.price, round.price_usd),
      investors,
    };
  });
}
