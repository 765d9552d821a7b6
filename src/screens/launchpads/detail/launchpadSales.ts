import { CoinLifeCycle, CrowdsaleStatus } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TCoinListItem, TCoinsCrowdsales, TCrowdsale, TDateText } from '@/core/records';

/** A coin of a launchpad with the round that stands for it there. */
export type TLaunchpadSaleRow = {
  /** The service may write what a round raised as a text; here it is a number. */
  crowdsale: Omit<TCrowdsale, 'raise'> & { raise: { USD?: number } };
  coin: TCoinListItem;
  crowdsaleValue: { roi: number | null; athRoi: number | null; totalRaise: number | null };
};

export type LaunchpadSales = Record<CrowdsaleStatus, TLaunchpadSaleRow[]>;

/**
 * The sales of a launchpad as its page lists them, a coin in one list only: what runs and what is over by its end,
 * what is to come by its start, the latest first and those without a date last.
 */
export function listSales(
  platformKey: string,
  coins: readonly TCoinListItem[],
  crowdsales: TCoinsCrowdsales,
): LaunchpadSales {
  const sales: LaunchpadSales = { active: [], upcoming: [], past: [] };
  for (const coin of coins) {
    const rounds = Object.hasOwn(crowdsales, coin.key) ? crowdsales[coin.key] : undefined;
    const own = rounds?.filter(({ idoPlatformKey }) => idoPlatformKey === platformKey) ?? [];
    const round = getCrowdsaleRoundForPastTable(own);
    if (round && Object.hasOwn(sales, round.status)) sales[round.status].push(toRow(coin, round, own));
  }

  const { ACTIVE, UPCOMING, PAST } = CrowdsaleStatus;
  return {
    [ACTIVE]: latestFirst(sales.active, ({ end }) => end),
    [UPCOMING]: latestFirst(sales.upcoming, ({ start }) => start),
    [PAST]: latestFirst(sales.past, ({ end }) => end),
  };
}

/** Of a coin's rounds on one launchpad: an undated one, else the latest; the dearest where none has a date. */
export function getCrowdsaleRoundForPastTable(rounds: readonly TCrowdsale[]): TCrowdsale | undefined {
  const isDated = rounds.some(({ start }) => start);
  const weight = isDated
    ? ({ start }: TCrowdsale) => timeOf(start) || Infinity
    : ({ price }: TCrowdsale) => price?.USD ?? -Infinity;
  return rounds.reduce<TCrowdsale | undefined>(
    (best, round) => (best && weight(best) >= weight(round) ? best : round),
    undefined,
  );
}

function toRow(coin: TCoinListItem, round: TCrowdsale, rounds: readonly TCrowdsale[]): TLaunchpadSaleRow {
  const salePrice = round.price?.USD;
  const returnOf = (price: number | undefined) => (price && salePrice ? price / salePrice : null);
  const total = rounds.reduce((sum, { raise }) => sum + (dollarsOf(raise) ?? 0), 0);
  return {
    coin,
    crowdsale: { ...round, raise: { USD: dollarsOf(round.raise) } },
    crowdsaleValue: {
      roi: coin.lifeCycle === CoinLifeCycle.INACTIVE ? null : returnOf(getPrice(coin)),
      athRoi: returnOf(coin.athPrice?.USD),
      totalRaise: total || null,
    },
  };
}

/** Nothing for an amount that is 0 or no number. */
const dollarsOf = (raise: TCrowdsale['raise']) => Number(raise?.USD) || undefined;

/** 0 for no date, which is before every other. */
export const timeOf = (date: TDateText | undefined) => (date && new Date(date).getTime()) || 0;

type DateOf = (round: TLaunchpadSaleRow['crowdsale']) => TDateText | undefined;

const latestFirst = (rows: TLaunchpadSaleRow[], dateOf: DateOf) =>
  rows.sort((a, b) => timeOf(dateOf(b.crowdsale)) - timeOf(dateOf(a.crowdsale)));
