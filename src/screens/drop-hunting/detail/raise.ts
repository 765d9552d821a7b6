import type { TCoinNodeSales, TCrowdsale, TFundingRound } from '@/core/records';

const sumOf = <Item>(items: readonly Item[] = [], read: (item: Item) => number | string | null | undefined) =>
  items.reduce((sum, item) => sum + Number(read(item) ?? 0), 0);

export const getFundingRoundsTotalRaise = (rounds?: readonly TFundingRound[]) =>
  sumOf(rounds, ({ raise }) => raise);

export const getCrowdsalesRoundsTotalRaise = (crowdsales?: readonly TCrowdsale[]) =>
  sumOf(crowdsales, ({ raise }) => raise?.USD);

/** What a project has raised, as the page of its coin adds it up. */
export const getTotalRaise = (
  rounds?: readonly TFundingRound[],
  crowdsales?: readonly TCrowdsale[],
  nodeSales?: TCoinNodeSales,
) =>
  getFundingRoundsTotalRaise(rounds) +
  getCrowdsalesRoundsTotalRaise(crowdsales) +
  (nodeSales?.tiersData?.totalRaised ?? 0);
