import { useNavigation } from '@react-navigation/native';

import { CommonFilterBtnNavigate } from '@/components/filters/CommonFilterBtnNavigate';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { useCoinOptions } from '@/components/filters/useCoinOptions';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { EnumCoinsList } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { initialFilter, type TCoinsListFilter, type TPriceChangePeriods } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { coinRanges } from './coinRanges';
import { saveCoinsListFilter } from './saveCoinsListFilter';

export interface CoinsListFiltersParams {
  filters?: TCoinsListFilter;
  coinListType?: EnumCoinsList;
}

/** The filter of one of the coin lists. The list follows when the form is left. */
export function CoinsListFilters({ route: { params } }: { route: { params: CoinsListFiltersParams } }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const coinsController = useController(CoinsController);
  const ecosystems = useLoaded('ecosystems/names-list', () => coinsController.getEcosystemNameList());
  const { filter, set, reset, rangeOf, listOf, conditionOf } = useFilterForm(
    params.filters ?? initialFilter,
    useCoinOptions(String),
    (copy) => saveCoinsListFilter(coinsController, params.coinListType, copy),
  );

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
      onReset={() => reset(initialFilter)}
    >
      <RangeFilterRow label={t('market_cap')} {...rangeOf('marketCap', coinRanges.marketCap)} />
      <RangeFilterRow label={t('volume')} {...rangeOf('volume', coinRanges.volume)} />
      <CommonFilterBtnNavigate
        label={t('price_change_usd')}
        value={countNonEmptyPeriods(filter.priceChange.periods)}
        onPress={editPriceChange}
      />
      <RangeFilterRow
        label={t('circulating_supply')}
        {...rangeOf('circularSupply', coinRanges.circulatingSupply)}
      />
      <RangeFilterRow
        label={t('fully_diluted_valuation')}
        {...rangeOf('fullyDilutedMarketCap', coinRanges.fullyDilutedValuation)}
      />
      <ListFilterRow label={t('funds_and_investors')} {...listOf('funds')} {...conditionOf('funds')} />
      <ListFilterRow label={t('category')} {...listOf('categories')} />
      <ListFilterRow label={t('tags_subcategories')} {...listOf('tags')} {...conditionOf('tags')} />
      <ListFilterRow
        label={t('blockchain')}
        {...listOf('blockchain', 'platforms')}
        {...conditionOf('blockchain')}
      />
      <ListFilterRow
        label={t('trading_on')}
        {...listOf('tradings', 'exchanges')}
        {...conditionOf('tradings')}
      />
      <ListFilterRow
        label={t('ecosystems')}
        {...listOf('ecosystems', ecosystems)}
        {...conditionOf('ecosystems')}
      />
    </FilterFormScreen>
  );
}

const countNonEmptyPeriods = (periods: TPriceChangePeriods) =>
  Object.values(periods).filter(({ from, to }) => from !== '' || to !== '').length;
