import { useRoute, type RouteProp } from '@react-navigation/native';

import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { SortButtons } from '@/components/filters/SortButtons';
import { upTo } from '@/components/filters/upTo';
import { useCoinOptions } from '@/components/filters/useCoinOptions';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { LaunchpadDetailListSortValue } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';

/** The order and the filter of a launchpad's sales. The tab follows when the form is left. */
export function LaunchpadDetailFilterList() {
  const { type } = useRoute<RouteProp<RouteParams, 'LAUNCHPAD_DETAIL__FILTER_LIST'>>().params;
  const { t } = useLocale();
  const { sort: sorts, onSetSort, filters, onSetFilters } = useLaunchpadDetail();
  const { filter: sort, update: updateSort } = useFilterCopy(sorts[type], (copy) => onSetSort(type, copy));
  const { reset, rangeOf, listOf } = useFilterForm(filters[type], useCoinOptions(String), (copy) =>
    onSetFilters(type, copy),
  );

  return (
    <FilterFormScreen title={t('header.title')} resetTitle={t('header.btn.reset')} onReset={() => reset({})}>
      <SortButtons
        choices={sortKeys.map(({ text, value }) => ({ value, label: t(`sort.values.${text}`) }))}
        selected={sort}
        onPress={(next) => updateSort(() => next)}
      />

      <RangeFilterRow
        label={t('market_cap')}
        icon="filter_market_cap"
        {...rangeOf(
          ['marketCapFrom', 'marketCapTo'],
          upTo([1e6, 5e6, 1e7, 1e8, 5e8, 1e10, 1e11], withoutSign),
        )}
      />
      <RangeFilterRow
        label={t('volume')}
        icon="filter_volume"
        {...rangeOf(['volume24hFrom', 'volume24hTo'], upTo([1e5, 1e6, 5e6, 1e7, 1e8, 5e8, 1e9], withoutSign))}
      />
      <ListFilterRow
        label={t('funds_and_investors')}
        icon="filter_funds"
        {...listOf('andFundIds', 'funds')}
      />
      <ListFilterRow
        label={t('categories')}
        icon="filter_category"
        {...listOf('categoryIds', 'categories')}
      />
      <ListFilterRow label={t('tags')} icon="filter_tag" {...listOf('andTagIds', 'tags')} />
      <ListFilterRow
        label={t('blockchain')}
        icon="filter_blockchain"
        {...listOf('andTokenPlatformIds', 'platforms')}
      />
    </FilterFormScreen>
  );
}

const sortKeys = [
  { text: 'date', value: LaunchpadDetailListSortValue.date },
  { text: 'raise', value: LaunchpadDetailListSortValue.raise },
  { text: 'roi', value: LaunchpadDetailListSortValue.roi },
  { text: 'ath_roi', value: LaunchpadDetailListSortValue.athRoi },
] as const;

const withoutSign = { inputPreSymbol: '' };
