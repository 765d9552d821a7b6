import { useRoute, type RouteProp } from '@react-navigation/native';

import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { SortButtons } from '@/components/filters/SortButtons';
import { upTo } from '@/components/filters/upTo';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { LaunchpadListSortValue, PlatformsType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { useRLaunchpadsFilters, useRLaunchpadsSort } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

/** The order and the filter of the launchpads of a kind. Their list follows when the form is left. */
export function LaunchpadListFilter() {
  const { type } = useRoute<RouteProp<RouteParams, 'LAUNCHPAD__LIST_FILTERS'>>().params;
  const { t } = useLocale();
  const controller = useController(MainController);
  const options = useLoaded(
    ['ido-platforms/filters', type],
    () => controller.fetchLaunchpadsFilters({ type }),
    {
      keepFor: DedupingIntervals.EXTRA_LONG,
    },
  );
  const { reset, rangeOf, listOf } = useFilterForm(useRLaunchpadsFilters(type), options, (filter) =>
    controller.setLaunchpadsFilters(type, filter),
  );
  const { filter: sort, update: updateSort } = useFilterCopy(useRLaunchpadsSort(type), (copy) =>
    controller.setLaunchpadsSort(type, copy),
  );
  const isIdo = type === PlatformsType.IDO;

  return (
    <FilterFormScreen title={t('header.title')} resetTitle={t('header.btn.reset')} onReset={() => reset({})}>
      <SortButtons
        choices={sorts.map(({ text, ...sortButton }) => ({
          ...sortButton,
          label: t(`sort.values.${text}`, { type }),
        }))}
        selected={sort}
        onPress={(next) => updateSort(() => next)}
      />

      {isIdo && (
        <ListFilterRow label={t('blockchain')} icon="filter_blockchain" {...listOf('tokenPlatforms')} />
      )}
      <RangeFilterRow
        label={t('_types', { type })}
        icon="filter_type"
        {...rangeOf(['tokensaleCountFrom', 'tokensaleCountTo'], bounds([10, 20, 50, 100]))}
      />
      <RangeFilterRow
        label={t('avg_roi')}
        icon="filter_fdmc_1"
        {...rangeOf(['currentRoiFrom', 'currentRoiTo'], bounds([1, 2, 5, 7, 10], 'x'))}
      />
      <RangeFilterRow
        label={t('avg_ath_roi')}
        icon="filter_fdmc_2"
        {...rangeOf(['athRoiFrom', 'athRoiTo'], bounds([2, 5, 10, 20, 50, 100], 'x'))}
      />
      <RangeFilterRow
        label={t('total_raised')}
        icon="filter_total_raise_1"
        {...rangeOf(
          ['totalFundsRaisedFrom', 'totalFundsRaisedTo'],
          bounds([100_000, 500_000, 1_000_000, 5_000_000, 10_000_000]),
        )}
      />
      <ListFilterRow label={t('popular_categories')} icon="filter_category" {...listOf('tags')} />
      {isIdo && (
        <RangeFilterRow
          label={t('entry')}
          icon="filter_entry"
          {...rangeOf(['enterPriceFrom', 'enterPriceTo'], bounds([10, 30, 50, 100, 200], '$'))}
        />
      )}
      <RangeFilterRow
        label={t('sum_market_cap')}
        icon="filter_market_cap"
        {...rangeOf(
          ['marketCapFrom', 'marketCapTo'],
          bounds([1_000_000, 5_000_000, 10_000_000, 100_000_000, 500_000_000]),
        )}
      />
    </FilterFormScreen>
  );
}

const sorts = [
  { text: 'default', value: LaunchpadListSortValue.default, icon: 'settings' },
  { text: 'total_types', value: LaunchpadListSortValue.total },
  { text: 'ath_roi', value: LaunchpadListSortValue.athRoi },
  { text: 'roi', value: LaunchpadListSortValue.roi },
] as const;

const bounds = (marks: readonly number[], postSymbol?: string) =>
  upTo(marks, {
    sliceMarks: false,
    marksOptions: postSymbol ? { postSymbol } : undefined,
    inputPreSymbol: '',
  });
