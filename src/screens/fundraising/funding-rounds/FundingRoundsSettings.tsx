import type { FilterId } from '@/components/filters/commonFilterScreens';
import { FilterHeading } from '@/components/filters/FilterHeading';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { PeriodFilterRow } from '@/components/filters/PeriodFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { SortButtons } from '@/components/filters/SortButtons';
import { useCoinOptions } from '@/components/filters/useCoinOptions';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { FundingRoundsListController } from '@/controllers/FundingRoundsListController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import {
  EnumFundingRoundTokenTradingStatus,
  FundingRoundsSortValue,
  FundingRoundTypes,
  TSortDirection,
} from '@/core/enums';
import { formatFundingRoundTypes } from '@/core/format';
import {
  FundingRoundsListFilterInitialState,
  useRFundingRoundsListFilters,
  useRFundingRoundsListSort,
  useRGetRFundsCategories,
} from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { listChangedFilters } from './listChangedFilters';
import { roundRanges } from './roundRanges';

/** The order and the filter of the funding rounds. The list follows when the form is left. */
export function FundingRoundsSettings() {
  const { t } = useLocale();
  const controller = useController(FundingRoundsListController);
  const options = useLoaded('funding rounds filters', () => controller.getAvailableFilters());
  const fundTypes = useFundTypes();
  const stored = useRFundingRoundsListFilters();
  const storedSort = useRFundingRoundsListSort();

  const { filter, update, reset, listOf, oneOf, rangeOf, periodOf } = useFilterForm(
    stored,
    options,
    (copy) => {
      const changed = listChangedFilters(stored, copy);
      if (changed) analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_LIST_FILTER_APPLY, [changed]);
      controller.setFilters(copy);
    },
  );
  const { filter: sort, update: updateSort } = useFilterCopy(storedSort, (copy) => {
    controller.setSort(copy);
    const { value, direction } = copy;
    if (value !== storedSort.value || direction !== storedSort.direction) {
      analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_LIST_FILTER_APPLY_SORT, [
        `${value}_${direction}`,
      ]);
    }
  });

  const resetAll = () => {
    analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_LIST_FILTER_RESET_ALL);
    // Stored before the form is left, which then isn't logged as a choice of filters.
    controller.setFilters(FundingRoundsListFilterInitialState);
    reset(FundingRoundsListFilterInitialState);
    updateSort(() => ({ value: FundingRoundsSortValue.date, direction: TSortDirection.DESC }));
  };

  const stages = {
    ...listOf('stage', stageChoices),
    value: filter.earlyStageOnly ? t('early_stage_only') : undefined,
    onSubmit: (ids: FilterId[]) =>
      update((latest) => ({ ...latest, stage: ids.map(String), earlyStageOnly: false })),
    isEnableEarlyStageOnly: filter.earlyStageOnly,
    onChangeEarlyStageOnly: (earlyStageOnly: boolean) =>
      update((latest) => ({ ...latest, stage: [], earlyStageOnly })),
  };
  const period = periodOf('date');

  return (
    <FilterFormScreen title={t('header.title')} onReset={resetAll}>
      <FilterHeading text={t('sort_by.label')} />
      <SortButtons
        choices={sorts.map((value) => ({ value, label: t(`sort_by.${value}`) }))}
        selected={sort}
        onPress={(next) => updateSort(() => next)}
      />

      <FilterHeading text={t('filter.label')} />
      <RangeFilterRow label={t('raise')} {...rangeOf('raise', roundRanges.raise)} />
      <RangeFilterRow label={t('total_raise')} {...rangeOf('totalRaise', roundRanges.totalRaise)} />
      <RangeFilterRow label={t('valuation')} {...rangeOf('valuation', roundRanges.valuation)} />
      <ListFilterRow label={t('funds_and_investors')} {...logged('funds', listOf('funds'))} />
      <ListFilterRow label={t('lead_investors')} {...listOf('leads', 'funds')} />
      <ListFilterRow label={t('tier')} {...listOf('tiers', ['1', '2', '3', '4', '5'])} isSearch={false} />
      <ListFilterRow label={t('fund_type')} {...logged('fundType', listOf('fundType', fundTypes))} />
      <PeriodFilterRow
        label={t('announcement_date')}
        period={period.period}
        onChange={(days) => {
          period.onChange(days);
          logChoice('date');
        }}
      />
      <ListFilterRow label={t('funding_stage')} {...logged('stage', stages)} />
      <ListFilterRow label={t('category')} {...logged('category', listOf('category', 'categories'))} />
      <ListFilterRow label={t('tags_subcategory')} {...logged('tags', listOf('tags'))} />
      <ListFilterRow label={t('ecosystems')} {...logged('ecosystems', listOf('ecosystems'))} />
      <RangeFilterRow label={t('x_score')} {...rangeOf('twitterScore', roundRanges.twitterScore)} />
      <ListFilterRow
        label={t('token_trading_status.label')}
        {...oneOf(
          'tokenAvailability',
          Object.values(EnumFundingRoundTokenTradingStatus).map((id) => ({
            id,
            name: t(`token_trading_status.values.${id}`),
          })),
        )}
      />
      <ListFilterRow
        label={t('jurisdiction')}
        {...logged('jurisdiction', listOf('jurisdiction', 'jurisdictions'))}
      />
    </FilterFormScreen>
  );
}

const sorts = [FundingRoundsSortValue.date, FundingRoundsSortValue.raise];

const stageChoices = Object.values(FundingRoundTypes).map((id) => ({
  id,
  name: formatFundingRoundTypes(id),
}));

const logChoice = (name: string, ids: FilterId[] = []) =>
  analyticsLogEvent(EnumAnalyticsEventType.FUNDING_ROUNDS_FILTER_SUBSCREEN_APPLY, [name, ids.join()]);

/** The same row, which also tells the analytics what is chosen. */
const logged = <Row extends { onSubmit: (ids: FilterId[]) => void }>(name: string, row: Row) => ({
  ...row,
  onSubmit: (ids: FilterId[]) => {
    row.onSubmit(ids);
    logChoice(name, ids);
  },
});

/** The kinds of investors; they come with the list of funds that the app keeps. */
function useFundTypes() {
  const { isLoading, refresh } = useCoinOptions(String);
  const types = useRGetRFundsCategories().map(({ slug, name }) => ({ id: slug, name }));
  return { data: types.length ? types : undefined, isLoading, refresh };
}
