import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { CoinType } from '@/core/enums';
import { initFilterList, type TCoinsCategoriesFilter } from '@/core/store';
import { useLocale } from '@/i18n';

import { coinRanges } from './coinRanges';
import { useFilterOptions } from './useFilterOptions';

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
  const { filter, update, set } = useFilterCopy(params.filters, params.onSubmit);
  const options = useFilterOptions();
  const isShown = (row: string) => !params.hiddenFilters?.includes(row);

  const typeOptions = [
    { id: null, name: t('coin_type.all') },
    ...types.map((type) => ({ id: type, name: t(`coin_type.${type}`) })),
  ];

  return (
    <FilterFormScreen title={t('header.title')} onReset={() => update(() => initFilterList)}>
      <RangeFilterRow
        label={t('market_cap')}
        range={filter.marketCap}
        bounds={coinRanges.marketCap}
        onChange={set('marketCap')}
      />
      <RangeFilterRow
        label={t('fully_diluted_valuation')}
        range={filter.fdmc}
        bounds={coinRanges.fullyDilutedValuation}
        onChange={set('fdmc')}
      />
      <RangeFilterRow
        label={t('circulating_supply')}
        range={filter.supply}
        bounds={coinRanges.circulatingSupply}
        onChange={set('supply')}
      />
      <RangeFilterRow
        label={t('volume')}
        range={filter.volume24h}
        bounds={coinRanges.volume}
        onChange={set('volume24h')}
      />
      <ListFilterRow
        label={t('trading_on')}
        {...options.exchanges}
        selectedIds={filter.exchange}
        onSubmit={set('exchange')}
      />
      <ListFilterRow
        label={t('funds_and_investors')}
        {...options.funds}
        selectedIds={filter.funds}
        onSubmit={set('funds')}
      />
      <ListFilterRow
        label={t('blockchain')}
        {...options.platforms}
        selectedIds={filter.platform}
        onSubmit={set('platform')}
      />
      {isShown('category') && (
        <ListFilterRow
          label={t('category')}
          {...options.categories}
          selectedIds={filter.categories}
          onSubmit={set('categories')}
        />
      )}
      {isShown('tags') && (
        <ListFilterRow
          label={t('tags_sub_category')}
          {...options.tags}
          selectedIds={filter.tags}
          onSubmit={set('tags')}
        />
      )}
      <RangeFilterRow label={t('rank')} range={filter.rank} bounds={rankBounds} onChange={set('rank')} />
      <ListFilterRow
        label={t('type')}
        value={filter.type ? t(`coin_type.${filter.type}`) : ''}
        data={typeOptions}
        selectedIds={[filter.type]}
        onSubmit={([type = null]) => set('type')(type)}
        isSelectOnlyOne
      />
    </FilterFormScreen>
  );
}
