/*
 * Maps the stored filter of the token sales to the body of their request. Names stay the same on
 * both sides; the work lies in dropping what is unset, first inside each field through the shared
 * helpers and then among the fields through `withoutUnset`.
 */
import type { TTokenSalesFilters } from '@/core/records';
import type { TDaySpan, TICOListFilter, TMinMaxRange } from '@/core/store';

import { between, chosen, during } from './bodyFilters';
import { withoutUnset } from './withoutUnset';

/**
 * An empty text counts as no day, and a span without both days is left out.
 */
const days = ({ start, end }: TDaySpan) => during(start, end);
/**
 * Only undefined counts as no amount: `{ min: 0 }` is sent as it is.
 */
const amounts = ({ min, max }: TMinMaxRange) => between(min, max);

/** What the token sales of any status are asked for. */
export function toTokenSalesFilters(filter: TICOListFilter): TTokenSalesFilters {
  return withoutUnset({
    tokenSaleTypes: chosen(filter.tokenSaleTypes),
    funds: chosen(filter.funds),
    launchpads: chosen(filter.launchpads),
    blockchains: chosen(filter.blockchains),
    categories: chosen(filter.categories),
    tags: chosen(filter.tags),
    ecosystems: chosen(filter.ecosystems),
    tokenSaleStartDates: days(filter.tokenSaleStartDates),
    tokenSaleEndDates: days(filter.tokenSaleEndDates),
    totalRaise: amounts(filter.totalRaise),
    raise: amounts(filter.raise),
    salePrice: amounts(filter.salePrice),
    initialCap: amounts(filter.initialCap),
    roi: amounts(filter.roi),
    athRoi: amounts(filter.athRoi),
    marketCap: amounts(filter.marketCap),
    volume24h: amounts(filter.volume24h),
    notListed: filter.notListed || undefined,
    twitterScore: amounts(filter.twitterScore),
  });
}
