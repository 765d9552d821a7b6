import { useNavigation } from '@react-navigation/native';

import { CommonFilterBtnNavigate } from '@/components/filters/CommonFilterBtnNavigate';
import { countNonEmptyPeriods } from '@/components/filters/countNonEmptyPeriods';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { EnumCoinsList } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { initialFilter, type TCoinsListFilter } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { coinRanges } from './coinRanges';
import { saveCoinsListFilter } from './saveCoinsListFilter';
import { useFilterOptions, type FilterOptions } from './useFilterOptions';

export interface CoinsListFiltersParams {
  filters?: TCoinsListFilter;
  coinListType?: EnumCoinsList;
}

type ListMember = keyof TCoinsListFilter['conditions'];

/** The filter of one of the coin lists. The list follows when the form is left. */
export function CoinsListFilters({ route: { params } }: { route: { params: CoinsListFiltersParams } }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const coinsController = useController(CoinsController);
  const { filter, update, set } = useFilterCopy(params.filters ?? initialFilter, (copy) =>
    saveCoinsListFilter(coinsController, params.coinListType, copy),
  );

  const options = useFilterOptions();
  const ecosystems = useLoaded('ecosystems/names-list', () => coinsController.getEcosystemNameList());

  const list = (member: ListMember, { data, ...options }: FilterOptions) => ({
    ...options,
    data: data.map(({ id, name }) => ({ id: String(id), name })),
    selectedIds: filter[member],
    onSubmit: set(member),
  });
  const combined = (member: ListMember) => ({
    condition: filter.conditions[member],
    onSelectCondition: (condition: TCoinsListFilter['conditions'][ListMember]) =>
      update((latest) => ({ ...latest, conditions: { ...latest.conditions, [member]: condition } })),
  });

  const editPriceChange = () =>
    navigation.navigate(RouteNames.COINS_LIST__FILTERS_PRICE_CHANGE, {
      title: t('price_change_usd'),
      value: filter.priceChange,
      onSubmit: set('priceChange'),
    });

  return (
    <FilterFormScreen
      title={t('header.title')}
      resetTitle={t('header.btn.reset')}
      onReset={() => update(() => initialFilter)}
    >
      <RangeFilterRow
        label={t('market_cap')}
        range={filter.marketCap}
        bounds={coinRanges.marketCap}
        onChange={set('marketCap')}
      />
      <RangeFilterRow
        label={t('volume')}
        range={filter.volume}
        bounds={coinRanges.volume}
        onChange={set('volume')}
      />
      <CommonFilterBtnNavigate
        label={t('price_change_usd')}
        value={countNonEmptyPeriods(filter.priceChange.periods)}
        onPress={editPriceChange}
      />
      <RangeFilterRow
        label={t('circulating_supply')}
        range={filter.circularSupply}
        bounds={coinRanges.circulatingSupply}
        onChange={set('circularSupply')}
      />
      <RangeFilterRow
        label={t('fully_diluted_valuation')}
        range={filter.fullyDilutedMarketCap}
        bounds={coinRanges.fullyDilutedValuation}
        onChange={set('fullyDilutedMarketCap')}
      />
      <ListFilterRow
        label={t('funds_and_investors')}
        {...list('funds', options.funds)}
        {...combined('funds')}
      />
      <ListFilterRow label={t('category')} {...list('categories', options.categories)} />
      <ListFilterRow label={t('tags_subcategories')} {...list('tags', options.tags)} {...combined('tags')} />
      <ListFilterRow
        label={t('blockchain')}
        {...list('blockchain', options.platforms)}
        {...combined('blockchain')}
      />
      <ListFilterRow
        label={t('trading_on')}
        {...list('tradings', options.exchanges)}
        {...combined('tradings')}
      />
      <ListFilterRow
        label={t('ecosystems')}
        isLoading={ecosystems.isLoading}
        refresh={ecosystems.refresh}
        data={ecosystems.data?.map(({ key, name }) => ({ id: key, name }))}
        selectedIds={filter.ecosystems}
        onSubmit={set('ecosystems')}
        {...combined('ecosystems')}
      />
    </FilterFormScreen>
  );
}
