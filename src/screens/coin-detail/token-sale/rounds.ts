import { CoinIcoRoundsType, CrowdsaleStatus, EnumFundType } from '@/core/enums';
import { daysFromToday, formatUtcDay, toLocalDate } from '@/core/format';
import type {
  TCoinLaunchpool,
  TCrowdsale,
  TDateText,
  TFundingRound,
  TFundingRoundInvestor,
  TNodeSaleRound,
  TNumeric,
} from '@/core/records';
import { baseSort, orderByFunctions, SortingDirection } from '@/core/sorting';

import type { CoinRecords } from '../CoinDetailContext';
import { sortCrowdsalesByPriority } from './crowdsaleOrder';

/** A round in which a coin's tokens were sold or given away, with the kind that tells the records apart. */
export type CoinRound =
  | { type: typeof CoinIcoRoundsType.crowdsale; record: TCrowdsale }
  | { type: typeof CoinIcoRoundsType.fundingRound; record: TFundingRound }
  | { type: typeof CoinIcoRoundsType.launchpool; record: TCoinLaunchpool }
  | { type: typeof CoinIcoRoundsType.nodeSale; record: TNodeSaleRound };

type RoundGroup = { type: CoinIcoRoundsType; rounds: CoinRound[] };

/** The kinds of rounds that a coin has. One of them may still be without a round. */
export function getRoundGroups({
  data: coin,
  fundRounds = [],
  launchpool = [],
  nodeSales,
}: CoinRecords): RoundGroup[] {
  const { crowdsale, fundingRound, launchpool: pool, nodeSale } = CoinIcoRoundsType;
  const nodeRounds = nodeSales?.nodeSalesRounds ?? [];
  return [
    launchpool.length && { type: pool, rounds: launchpool.map((record) => ({ type: pool, record })) },
    nodeRounds.length && { type: nodeSale, rounds: nodeRounds.map((record) => ({ type: nodeSale, record })) },
    coin?.icoStatus && {
      type: crowdsale,
      rounds: sortCrowdsalesByPriority(coin.crowdsales).map((record) => ({ type: crowdsale, record })),
    },
    coin?.hasFundingRounds &&
      fundRounds.length && {
        type: fundingRound,
        rounds: fundRounds.map((record) => ({ type: fundingRound, record })),
      },
  ].filter((group) => typeof group === 'object');
}

/** All rounds in one list: open ones without a date, then from the latest to the earliest, closed sales last. */
export const getSortedByDateCombinedArray = (groups: RoundGroup[]): CoinRound[] =>
  orderByFunctions(
    kindsByRank.flatMap((kind) => groups.find(({ type }) => type === kind)?.rounds ?? []),
    [dateKey, ({ type, record }) => (type === CoinIcoRoundsType.crowdsale && record.isClosed ? -1 : 1)],
    [SortingDirection.DESC, SortingDirection.DESC],
  );

/** The order of rounds of one day, and of those without a date. */
const kindsByRank = [
  CoinIcoRoundsType.fundingRound,
  CoinIcoRoundsType.crowdsale,
  CoinIcoRoundsType.launchpool,
  CoinIcoRoundsType.nodeSale,
];

function dateKey(round: CoinRound) {
  const { to } = getDates(round);
  return to && round.type !== CoinIcoRoundsType.launchpool ? Date.parse(to) : Infinity;
}

type RoundDates = { from?: TDateText; to?: TDateText };

function getDates({ type, record }: CoinRound): RoundDates {
  switch (type) {
    case CoinIcoRoundsType.crowdsale:
      return { from: record.start, to: record.end };
    case CoinIcoRoundsType.fundingRound:
      return { to: record.date };
    case CoinIcoRoundsType.launchpool:
      return { from: record.startTime, to: record.endTime };
    case CoinIcoRoundsType.nodeSale:
      return { from: record.when, to: record.till };
  }
}

/** "5 Mar 2024 - 19 Mar 2024", or what there is of it. */
export function writeDates(round: CoinRound) {
  const isFunding = round.type === CoinIcoRoundsType.fundingRound;
  const { from, to } = getDates(round);
  if (isFunding && round.record.showOnlyYear && to) return String(toLocalDate(to).getFullYear());
  const dates = [from, to].map(formatUtcDay).filter(Boolean);
  return dates.join(' - ') || (isFunding ? 'N/A' : 'TBA');
}

/** Whether a round runs or is still to come; nothing is said of the others. */
export function getRoundStatus(round: CoinRound, now: Date): 'Active' | 'Upcoming' | undefined {
  if (round.type === CoinIcoRoundsType.fundingRound) return undefined;
  if (round.type === CoinIcoRoundsType.crowdsale) {
    const { status } = round.record;
    if (status === CrowdsaleStatus.ACTIVE) return 'Active';
    return status === CrowdsaleStatus.UPCOMING ? 'Upcoming' : undefined;
  }
  const { from, to } = getDates(round);
  if (!to || !(daysFromToday(to, now) >= 0)) return undefined;
  return from && daysFromToday(from, now) <= 0 ? 'Active' : 'Upcoming';
}

/** Leading investors first. */
export const getInvestors = ({ investors = {} }: TFundingRound): TFundingRoundInvestor[] =>
  Object.values(investors)
    .flat()
    .sort((one, other) => baseSort(one.type, other.type, SortingDirection.ASC));

export const isLead = ({ type }: TFundingRoundInvestor) => type === EnumFundType.LEAD;

/** An amount that the service may send as a text; nothing for what is 0 or no number. */
export const readAmount = (amount: TNumeric | undefined) => Number(amount) || undefined;
