import type { TFundingRound, TCrowdsale } from '@/core/records';

import type { CoinRecords } from '../CoinDetailContext';
import { readAmount } from './rounds';

const getFundingRoundsTotalRaise = (rounds: readonly TFundingRound[] = []) =>
  rounds.reduce((sum, { raise }) => sum + (readAmount(raise) ?? 0), 0);

const getCrowdsalesRoundsTotalRaise = (crowdsales: readonly TCrowdsale[] = []) =>
  crowdsales.reduce((sum, { raise }) => sum + (readAmount(raise?.USD) ?? 0), 0);

type RaisedFrom = {
  source: 'public_sale' | 'funding_rounds' | 'node_sale';
  amount: number;
  percent: number;
};

/** What a coin raised, from whom, and what it was worth at the last round that tells. */
export function getTotalRaise({ data: coin, fundRounds, nodeSales }: CoinRecords) {
  const amounts = [
    { source: 'public_sale', amount: getCrowdsalesRoundsTotalRaise(coin?.crowdsales) },
    { source: 'funding_rounds', amount: getFundingRoundsTotalRaise(fundRounds) },
    { source: 'node_sale', amount: nodeSales?.tiersData?.totalRaised ?? 0 },
  ] as const;
  const total = amounts.reduce((sum, { amount }) => sum + amount, 0);
  const sources: RaisedFrom[] = amounts
    .filter(({ amount }) => amount > 0)
    .map((part) => ({ ...part, percent: Math.round((part.amount / total) * 100) }));
  return { total, sources, valuation: fundRounds?.find(({ valuation }) => valuation)?.valuation };
}
