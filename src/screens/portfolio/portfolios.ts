import { EnumPortfolioType } from '@/core/enums';
import type { TPortfolioManual, TPortfolioTracker } from '@/core/records';

export type Portfolio = TPortfolioTracker | TPortfolioManual;

export const kindOf = (portfolio: Portfolio) =>
  'wallets' in portfolio ? EnumPortfolioType.tracker : EnumPortfolioType.manual;

export const isEmpty = (portfolio: Portfolio) =>
  !('wallets' in portfolio ? portfolio.wallets : portfolio.transactions).length;

/** Ids of the two kinds may coincide. */
export const keyOf = (portfolio: Portfolio) => `${kindOf(portfolio)} ${portfolio.id}`;

/** In the user's order; those that are newer than it come first. */
export function orderPortfolios<Item extends { id: number }>(
  portfolios: readonly Item[],
  sortedIds: readonly number[],
): Item[] {
  const placeOf = ({ id }: Item) => sortedIds.indexOf(id);
  return [...portfolios].sort((a, b) => placeOf(a) - placeOf(b));
}

const MOST_DEFAULT_NAMES = 20;

/** The first of the default names that is free. The last one is given without a check. */
export function getDefaultPortfolioName(portfolios: readonly { name: string }[] = []) {
  const names = portfolios.map(({ name }) => name.toLowerCase());
  let number = 1;
  while (number < MOST_DEFAULT_NAMES && names.includes(`my new portfolio ${number}`)) number += 1;
  return `My new Portfolio ${number}`;
}

export const isNameTaken = (name: string, portfolios: readonly { name: string }[] = []) =>
  portfolios.some((portfolio) => portfolio.name.toLowerCase() === name.toLowerCase());
