import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { useCoinOptions } from '@/components/filters/useCoinOptions';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { CoinType } from '@/core/enums';
import { initFilterList, type TCoinsCategoriesFilter } from '@/core/store';
import { useLocale } from '@/i18n';

import { coinRanges } from './coinRanges';

export interface CoinsCategoriesFiltersParams {
  filters: TCoinsCategoriesFilter;
  /** Called with the filter when the form is left. */
  onSubmit: (filter: TCoinsCategoriesFilter) => void;
  /** The rows that the screen below answers already: "category" or "tags". */
  hiddenFilters?: readonly string[];
}

const rankBounds = { min: 1, max: 10000, inputPreSymbol: '', isHideRangeSlider: true };

const types = [CoinType.TOKEN, CoinType.COIN, CoinType.ETF, CoinType.LEVERAGED_TOKEN];

/** The filter of the coins of a category or a tag. */
export function CoinsCategoriesFilters({
  route: { params },
}: {
  route: { params: CoinsCategoriesFiltersParams };
}) {
  const { t } = useLocale();
  const { reset, rangeOf, listOf, oneOf } = useFilterForm(
    params.filters,
    useCoinOptions(Number),
    params.onSubmit,
  );
  const isShown = (row: string) => !params.hiddenFilters?.includes(row);

  const typeOptions = [
    { id: null, name: t('coin_type.all') },
    ...types.map((type) => ({ id: type, name: t(`coin_type.${type}`) })),
  ];

  return (
    <FilterFormScreen title={t('header.title')} onReset={() => reset(initFilterList)}>
      <RangeFilterRow label={t('market_cap')} {...rangeOf('marketCap', coinRanges.marketCap)} />
      <RangeFilterRow
        label={t('fully_diluted_valuation')}
        {...rangeOf('fdmc', coinRanges.fullyDilutedValuation)}
      />
      <RangeFilterRow label={t('circulating_supply')} {...rangeOf('supply', coinRanges.circulatingSupply)} />
      <RangeFilterRow label={t('volume')} {...rangeOf('volume24h', coinRanges.volume)} />
      <ListFilterRow label={t('trading_on')} {...listOf('exchange', 'exchanges')} />
      <ListFilterRow label={t('funds_and_investors')} {...listOf('funds')} />
      <ListFilterRow label={t('blockchain')} {...listOf('platform', 'platforms')} />
      {isShown('category') && <ListFilterRow label={t('category')} {...listOf('categories')} />}
      {isShown('tags') && <ListFilterRow label={t('tags_sub_category')} {...listOf('tags')} />}
      <RangeFilterRow label={t('rank')} {...rangeOf('rank', rankBounds)} />
      <ListFilterRow label={t('type')} {...oneOf('type', typeOptions)} />
    </FilterFormScreen>
  );
}
