import type { TCoinsCategoriesFilter, TRange } from '@/core/store';

/** The parameters of a category's or tag's filter. A bound of 0 counts as none here. */
export function transformFiltersForRequest(filter: TCoinsCategoriesFilter): Record<string, string | number> {
  const parameters = {
    ...range('marketCap', filter.marketCap),
    ...range('volume24h', filter.volume24h),
    ...range('fullyDilutedMarketCap', filter.fdmc),
    ...range('availableSupply', filter.supply),
    ...range('rank', filter.rank),
    orExchangeIds: filter.exchange.join(','),
    orTokenPlatformIds: filter.platform.join(','),
    orTagIds: filter.tags.join(','),
    orFundIds: filter.funds.join(','),
    categoryIds: filter.categories.join(','),
    types: filter.type ?? '',
  };
  const set: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(parameters)) if (value) set[name] = value;
  return set;
}

const range = (name: string, { from, to }: TRange) => ({ [`${name}From`]: from, [`${name}To`]: to });
