import type { EnumConditions, EnumPriceChangePeriods } from '@/core/enums';
import type { TCoinsListFilter, TRange } from '@/core/store';

import { withoutUnset } from './withoutUnset';

type Query = Record<string, string | number | undefined>;

const range = (name: string, { from, to }: TRange): Query => ({ [`${name}From`]: from, [`${name}To`]: to });

/** `or` or `and` before the parameter's name: whether a coin has to match any or all of the chosen ones. */
const choice = (name: string, condition: EnumConditions, ids: (string | number)[]): Query => ({
  [condition + name]: ids.join(',') || undefined,
});

/** The text of a typed bound, unless it holds no number yet, as a lone minus. */
const bound = (text: string) => (text !== '' && Number.isFinite(Number(text)) ? text : undefined);

const priceChanges = (periods: TCoinsListFilter['priceChange']['periods']): Query => {
  const query: Query = {};
  const names: EnumPriceChangePeriods[] = ['24H', '7D', '14D', 'MTD', '30D', '3M', '6M', 'YTD', '1Y'];
  for (const name of names) {
    query[`priceChange${name}From`] = bound(periods[name].from);
    query[`priceChange${name}To`] = bound(periods[name].to);
  }
  return query;
};

/** The query parameters of a coin list's filter; an untouched filter gives none. */
export function toCoinsListQuery(filter: TCoinsListFilter): Query {
  const { conditions } = filter;
  return withoutUnset({
    categoryIds: filter.categories.map(Number).join(',') || undefined,
    ...choice('TagIds', conditions.tags, filter.tags.map(Number)),
    ...choice('FundIds', conditions.funds, filter.funds.map(Number)),
    ...choice('ExchangeIds', conditions.tradings, filter.tradings.map(Number)),
    ...range('marketCap', filter.marketCap),
    ...range('fullyDilutedMarketCap', filter.fullyDilutedMarketCap),
    ...range('availableSupply', filter.circularSupply),
    ...range('volume24h', filter.volume),
    ...priceChanges(filter.priceChange.periods),
    ...choice('TokenPlatformIds', conditions.blockchain, filter.blockchain.map(Number)),
    ...choice('EcosystemKeys', conditions.ecosystems, filter.ecosystems),
  });
}
