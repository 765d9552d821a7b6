/*
 * Maps the stored filter of the funding rounds to the body of their request. The helpers turn an
 * empty list, a range without bounds or a switched-off flag into undefined, and `withoutUnset`
 * then removes those fields, so an untouched filter gives an empty object.
 */
import { EnumFundingRoundTokenTradingStatus, EnumFundingRoundTokenTradingStatusApi } from '@/core/enums';
import type { TFundingRoundsFilters } from '@/core/records';
import type { TFundingRoundsListFilter } from '@/core/store';

import { between, chosen, during, someOf } from './bodyFilters';
import { withoutUnset } from './withoutUnset';

/** What the funding rounds are asked for; some fields have another name there than in the store. */
export function toFundingRoundsFilters(filter: TFundingRoundsListFilter): TFundingRoundsFilters {
  const { tokenAvailability } = filter;
  // A new field has to become undefined when nothing is set, or it is sent for an untouched filter
  // too. So `all` is caught before the lookup in the other enum, which translates the remaining
  // choices, as 'Not Traded' into 'noToken'.
  return withoutUnset({
    funds: chosen(filter.funds),
    tiers: chosen(filter.tiers),
    leads: chosen(filter.leads),
    stage: someOf(filter.stage),
    earlyStageOnly: filter.earlyStageOnly || undefined,
    categories: chosen(filter.category),
    tags: chosen(filter.tags),
    ecosystems: chosen(filter.ecosystems),
    jurisdiction: someOf(filter.jurisdiction.data),
    fundCategories: someOf(filter.fundType),
    date: during(filter.date.from, filter.date.to),
    raise: between(filter.raise.from, filter.raise.to),
    totalRaise: between(filter.totalRaise.from, filter.totalRaise.to),
    valuation: between(filter.valuation.from, filter.valuation.to),
    twitterScore: between(filter.twitterScore.from, filter.twitterScore.to),
    tokenAvailability:
      tokenAvailability === EnumFundingRoundTokenTradingStatus.all
        ? undefined
        : EnumFundingRoundTokenTradingStatusApi[tokenAvailability],
  });
}
