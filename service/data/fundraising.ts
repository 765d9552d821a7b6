import type { TCrowdsale, TFundingRound, TReturnOnSale } from '@/core/records';

import { pictureUrl } from '../pictures';
import { MEME_CATEGORY_ID } from './catalogue';
import { type Fund, fundsOf } from './funds';
import { type Launchpad, launchpads } from './launchpads';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

const stages = ['PRE SEED', 'SEED', 'STRATEGIC', 'SERIES A', 'SERIES B', 'SERIES C'];

const isoDay = (time: number) => new Date(Math.floor(time / DAY) * DAY).toISOString();

const roundSum = (sum: number) => {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(sum)) - 1);
  return Math.round(sum / unit) * unit;
};

/** What became of a sale price, in the words of the service. */
export function returnOn(price: number | undefined, salePrice: number): TReturnOnSale | undefined {
  if (!price) return undefined;
  const ratio = price / salePrice;
  return {
    value: `${ratio.toFixed(ratio < 10 ? 2 : 1)}x`,
    percentChange: `${((ratio - 1) * 100).toFixed(1)}%`,
  };
}

/** The day on which a coin began to trade, or on which a project wants to. */
export function listingTime(market: Market, coin: MarketCoin) {
  if (coin.course) return coin.course.launched;
  const random = new Random(seedOf(`${coin.key} listing`));
  return Math.floor(market.time / DAY) * DAY + random.whole(20, 200) * DAY;
}

/** The price at which people bought before trading began. */
export function salePrice(market: Market, coin: MarketCoin) {
  const random = new Random(seedOf(`${coin.key} sale`));
  const first = coin.course && market.priceAt(coin, coin.course.launched);
  return (first ?? random.between(0.002, 0.6)) * random.between(0.15, 0.85);
}

export type Round = Omit<TFundingRound, 'investors'> & {
  raise: number;
  funds: { fund: Fund; isLead: boolean }[];
};

/** A coin's rounds with funds, the latest first. Every fund of the coin took part in one of them. */
export function fundingRounds(market: Market, coin: MarketCoin): Round[] {
  const investors = fundsOf(coin);
  if (investors.length === 0) return [];
  const random = new Random(seedOf(`${coin.key} funding`));
  // In most coins few invest at a time, in some many.
  const atOnce = seedOf(coin.key) % 4 === 0 ? 8 : 3;
  const count = Math.min(stages.length, Math.max(1, Math.ceil(investors.length / atOnce)));
  const skipped = random.whole(0, stages.length - count);
  const publicPrice = salePrice(market, coin);
  let date = Math.min(listingTime(market, coin), market.time) - random.whole(30, 160) * DAY;
  let raise = 10 ** random.between(6.2, 7.5) * (1 + count / 2);

  return stages
    .slice(skipped, skipped + count)
    .reverse()
    .map((type, fromLast) => {
      const own = investors.filter((_, index) => index % count === fromLast);
      const price = publicPrice * 0.7 ** (fromLast + 1);
      const round: Round = {
        type,
        date: isoDay(date),
        showOnlyYear: random.chance(0.08),
        raise: roundSum(raise),
        valuation: random.chance(0.5) ? roundSum(raise * random.between(6, 14)) : undefined,
        price_usd: random.chance(0.6) ? Number(price.toPrecision(3)) : undefined,
        linkToAnnouncement: `https://news.${coin.key}.example/${type.toLowerCase().replace(/\s+/g, '-')}`,
        funds: own.map((fund, index) => ({ fund, isLead: index === 0 && random.chance(0.8) })),
      };
      if (typeof round.price_usd === 'number') {
        round.tokens_for_sale = String(Math.round(round.raise / round.price_usd));
        round.lockup_period = random.pick([
          '6 months cliff, 18 months linear',
          '12 months cliff, 24 months linear',
        ]);
        round.roi = returnOn(coin.price, round.price_usd);
        round.athRoi = returnOn(coin.high?.price, round.price_usd);
      }
      date -= random.whole(120, 420) * DAY;
      raise *= random.between(0.25, 0.5);
      return round;
    });
}

/** The same rounds as the coin's page reads them: investors by tier, some sums as texts, and early dates forgotten. */
export function tieredRounds(market: Market, coin: MarketCoin): TFundingRound[] {
  return fundingRounds(market, coin).map(({ funds, ...round }, index) => {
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
      raise: index % 2 ? String(round.raise) : round.raise,
      date: index > 2 ? undefined : round.date,
      investors,
    };
  });
}

/** Public token sales. What trades has them behind it, what is announced has one running or ahead. */
export function crowdsales(market: Market, coin: MarketCoin): TCrowdsale[] {
  const random = new Random(seedOf(`${coin.key} crowdsale`));
  const isNative = coin.platformIds.length === 0;
  const expected = coin.lifeCycle === 'crowdsale' || coin.lifeCycle === 'scheduled';
  if (coin.categoryId === MEME_CATEGORY_ID || coin.lifeCycle === 'funding') return [];
  if (!expected && !random.chance(isNative ? 0.12 : 0.4)) return [];

  const price = Number(salePrice(market, coin).toPrecision(3));
  const today = Math.floor(market.time / DAY) * DAY;
  const length = random.whole(1, 10) * DAY;
  const start =
    coin.lifeCycle === 'crowdsale'
      ? today - random.whole(0, 3) * DAY
      : coin.lifeCycle === 'scheduled'
        ? today + random.whole(2, 40) * DAY
        : listingTime(market, coin) - random.whole(4, 30) * DAY - length;
  const status =
    coin.lifeCycle === 'crowdsale' ? 'active' : coin.lifeCycle === 'scheduled' ? 'upcoming' : 'past';

  return random.some(launchpads, random.chance(0.25) ? 2 : 1).map((launchpad: Launchpad, index) => {
    const raise = roundSum(10 ** random.between(5, 6.6));
    return {
      id: (seedOf(`${coin.key} ${launchpad.key}`) % 9_000_000) + 1,
      status,
      type: launchpad.type,
      start: new Date(start + index * DAY).toISOString(),
      end: new Date(start + index * DAY + length + (status === 'active' ? 4 * DAY : 0)).toISOString(),
      isClosed: status === 'past',
      isSponsored: false,
      price: { USD: price },
      raise: { USD: raise },
      roi: returnOn(coin.price, price),
      athRoi: returnOn(coin.high?.price, price),
      tokensForSale: Math.round(raise / price),
      lockupPeriod: random.pick([
        'No lock-up',
        '20% at TGE, 6 months linear',
        '10% at TGE, 12 months linear',
      ]),
      idoPlatformKey: launchpad.key,
    };
  });
}
