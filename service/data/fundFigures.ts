import type { TFundInvestmentTrackPoint } from '@/core/records';

import { categories } from './catalogue';
import { countryOf } from './countries';
import { allFundingRounds, fundingRoundsOfFund, type Round } from './fundraising';
import { type Fund, funds } from './funds';
import type { Market, MarketCoin } from './market';
import { DAY, HOUR } from './prices';
import { crowdsales } from './tokenSales';

/** A round that a fund took part in. */
export type Investment = Round & { isLead: boolean };

export type FundFigures = {
  fund: Fund;
  /** The latest first. */
  investments: Investment[];
  /** The largest first. */
  coins: MarketCoin[];
  /** What became of a dollar in the public sales of its coins: 2 when it doubled. */
  retailRoi?: number;
};

const known = new WeakMap<Market, { hour: number; figures: FundFigures[] }>();

/** What all funds did. It is worked out once an hour, so that every screen says the same. */
export function fundFigures(market: Market): FundFigures[] {
  const hour = Math.floor(market.time / HOUR);
  const last = known.get(market);
  if (last?.hour === hour) return last.figures;
  const figures = workOut(market);
  known.set(market, { hour, figures });
  return figures;
}

function workOut(market: Market): FundFigures[] {
  const returns = new Map<number, number[]>(funds.map(({ id }) => [id, []]));
  const coins = new Map<number, MarketCoin[]>(funds.map(({ id }) => [id, []]));
  for (const coin of market.coins) {
    if (coin.fundIds.length === 0) continue;
    const paid = coin.price && crowdsales(market, coin)[0]?.price?.USD;
    for (const id of coin.fundIds) {
      coins.get(id)?.push(coin);
      if (coin.price && paid) returns.get(id)?.push(coin.price / paid);
    }
  }

  return funds.map((fund) => {
    const own = returns.get(fund.id) ?? [];
    return {
      fund,
      investments: fundingRoundsOfFund(market, fund).map((round) => ({
        ...round,
        isLead: round.funds.some((one) => one.fund === fund && one.isLead),
      })),
      coins: coins.get(fund.id) ?? [],
      retailRoi: own.length > 0 ? own.reduce((sum, one) => sum + one, 0) / own.length : undefined,
    };
  });
}

/** When a round was; nobody knows of the earliest ones. */
export const timeOf = ({ date }: Pick<Round, 'date'>) => (date ? new Date(date).getTime() : -Infinity);

/** The rounds of the market in the last so many days. */
export const roundsSince = (market: Market, days: number) =>
  allFundingRounds(market).filter((round) => timeOf(round) > market.time - days * DAY);

/** How a whole splits among those that were named most often, in whole percent that add up to 100. */
export function shares(names: string[], most: number): { name: string; percent: number }[] {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  const first = [...counts].sort(([, a], [, b]) => b - a).slice(0, most);
  const total = first.reduce((sum, [, count]) => sum + count, 0);

  let counted = 0;
  let given = 0;
  return first
    .map(([name, count]) => {
      counted += count;
      const percent = Math.round((counted / total) * 100) - given;
      given += percent;
      return { name, percent };
    })
    .filter(({ percent }) => percent > 0)
    .sort((a, b) => b.percent - a.percent);
}

/** What a fund did of late: in the last year, or its last few deals when it has rested since. */
export function recentOf({ investments }: FundFigures, now: number) {
  const recent = investments.filter((deal) => timeOf(deal) > now - 365 * DAY);
  return recent.length < 5 ? investments.slice(0, 5) : recent;
}

const categoryNames = new Map(categories.map(({ id, name }) => [id, name]));

export const focusOf = (investments: readonly Pick<Round, 'coin'>[], most: number) =>
  shares(
    investments.map(({ coin }) => categoryNames.get(coin.categoryId) ?? 'Other'),
    most,
  );

export const stagesOf = (investments: Investment[]) =>
  shares(
    investments.map(({ type }) => String(type)),
    8,
  );

export function countriesOf(investments: Investment[]) {
  const counts = new Map<string, number>();
  for (const { coin } of investments) {
    const country = countryOf(coin.key)?.name;
    if (country) counts.set(country, (counts.get(country) ?? 0) + 1);
  }
  return [...counts]
    .map(([country, count]) => ({ country, count }))
    .sort((a, b) => b.count - a.count)
    .slice(0, 8);
}

/** The borders between small and large rounds, in dollars. */
const sizes = [0, 1e6, 3e6, 5e6, 10e6, 20e6, 50e6];

export function roundSizesOf(investments: Investment[]) {
  // Of some rounds nobody said how large they were.
  const raises = investments.flatMap(({ raise }) => raise ?? []);
  const from = (raise: number) => String(sizes.findLast((size) => raise >= size));
  const found = new Map(shares(raises.map(from), sizes.length).map(({ name, percent }) => [name, percent]));
  return sizes.map((size, index) => ({
    raiseFrom: size,
    raiseTo: sizes[index + 1] ?? null,
    percent: found.get(String(size)) ?? 0,
  }));
}

/** The first moment of a month or a year in UTC. */
export function startOf(part: 'month' | 'year', time: number) {
  const date = new Date(time);
  return Date.UTC(date.getUTCFullYear(), part === 'year' ? 0 : date.getUTCMonth(), 1);
}

/** The deals of every month from the first one to the present. Those of which only the year is known come first. */
export function trackOf({ investments }: FundFigures, now: number): TFundInvestmentTrackPoint[] {
  const dated = investments.filter(({ date, showOnlyYear }) => date && !showOnlyYear);
  const ofYears = investments.filter(({ date, showOnlyYear }) => date && showOnlyYear);
  const first = dated.at(-1);
  const months: number[] = [];
  for (let month = first ? startOf('month', timeOf(first)) : Infinity; month <= now;) {
    months.push(month);
    month = startOf('month', month + 32 * DAY);
  }
  const years = [...new Set(ofYears.map((deal) => startOf('year', timeOf(deal))))];

  const point = (start: number, own: Investment[], part: 'month' | 'year') => {
    const deals = own.filter((deal) => startOf(part, timeOf(deal)) === start);
    const leadCount = deals.filter(({ isLead }) => isLead).length;
    return {
      date: new Date(start).toISOString(),
      showOnlyYear: part === 'year',
      leadCount,
      normalCount: deals.length - leadCount,
    };
  };
  return [
    ...years.map((year) => point(year, ofYears, 'year')),
    ...months.map((month) => point(month, dated, 'month')),
  ].sort((a, b) => (a.date < b.date ? -1 : 1));
}
