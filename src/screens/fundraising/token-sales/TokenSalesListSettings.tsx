/*
 * Shows the form that orders and filters the token sales of the status named in the route. The
 * filter and the sort are edited as two separate copies, each with its own setter in the
 * controller, both of which take the status. The options to choose from are loaded for that
 * status, and the bounds of the ranges come from `saleRanges`. The status also decides which rows
 * and sort buttons appear.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { FilterHeading } from '@/components/filters/FilterHeading';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { PeriodFilterRow } from '@/components/filters/PeriodFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { SortButtons } from '@/components/filters/SortButtons';
import { SwitchFilterRow } from '@/components/filters/SwitchFilterRow';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { ICOListController } from '@/controllers/ICOListController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { CrowdsaleStatus, ICOSortValue } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { ICOListFilterInitialState, useRICOListFilters, useRICOListSort } from '@/core/store';
import { type TextKey, useLocale } from '@/i18n';

import { nextSaleSort } from './nextSaleSort';
import { saleRanges } from './saleRanges';
import { useSaleFilterOptions } from './useSaleFilterOptions';

/** The order and the filter of the sales of one status. The list follows when the form is left. */
export function TokenSalesListSettings() {
  const { status } = useRoute<RouteProp<RouteParams, 'TOKEN_SALES__LIST_SETTINGS'>>().params;
  const { t } = useLocale();
  const controller = useController(ICOListController);
  const options = useSaleFilterOptions(status);
  // Undefined when no order was chosen, which stands for the usual one.
  const storedSort = useRICOListSort(status);
  const { filter, set, reset, listOf, rangeOf, periodOf } = useFilterForm(
    useRICOListFilters(status),
    options,
    (copy) => controller.setFilters(status, copy),
  );
  // The sort sits in an object of its own because the copy is a record; `sort` inside may be
  // undefined, which the buttons show as nothing selected.
  const {
    filter: { sort },
    update: updateSort,
  } = useFilterCopy({ sort: storedSort }, (copy) => controller.setSort(status, copy.sort));

  // An active sale is neither of the two: it gets the end date like a past one, but the score row
  // like an upcoming one.
  const isUpcoming = status === CrowdsaleStatus.UPCOMING;
  const isPast = status === CrowdsaleStatus.PAST;

  // The store and the form's copy are both set to the same initial state, so that what is on
  // screen agrees with what the list reads.
  const resetAll = () => {
    analyticsLogEvent(EnumAnalyticsEventType.IDO_LIST_FILTER_RESET_ALL);
    controller.setFilters(status, ICOListFilterInitialState);
    reset(ICOListFilterInitialState);
    // The order returns to the one the store held at this render and is not cleared, so a reset
    // here undoes a new choice but leaves an earlier one.
    updateSort(() => ({ sort: storedSort }));
  };
  // A plain function that is called, not a component: declared in here, a component would be a new
  // type at each render, and its rows would lose their state. `name` serves both as the filter's
  // field and as the key of its bounds, so the two must be spelled alike.
  const range = (label: TextKey, name: keyof typeof saleRanges) => (
    <RangeFilterRow label={t(label)} {...rangeOf(name, saleRanges[name])} />
  );

  // Returns, market cap, volume and the switch for unlisted projects are offered for past sales
  // only, the score only before that. A sort button hands over the sort it offers, and
  // `nextSaleSort` weighs it against the current one: a further press on a button that sorts
  // upwards gives undefined, and with it the usual order.
  return (
    <FilterFormScreen title={t('header.title')} resetTitle={t('header.btn.reset')} onReset={resetAll}>
      <FilterHeading text={t('sort_by.label')} />
      <SortButtons
        choices={sorts[status].map(([text, value]) => ({ value, label: t(text) }))}
        selected={sort}
        onPress={(next) => updateSort((copy) => ({ sort: nextSaleSort(copy.sort, next) }))}
      />

      <FilterHeading text={t('filter.label')} />
      {isPast && (
        <SwitchFilterRow
          label={t('not_listed.label')}
          info={t('not_listed.info')}
          isOn={filter.notListed}
          onChange={set('notListed')}
        />
      )}
      <ListFilterRow label={t('launchpad')} {...listOf('launchpads')} />
      {isUpcoming ? (
        <PeriodFilterRow label={t('token_sale_start_date')} {...periodOf('tokenSaleStartDates')} />
      ) : (
        <PeriodFilterRow label={t('token_sale_end_date')} {...periodOf('tokenSaleEndDates')} />
      )}
      <ListFilterRow label={t('token_sale_type')} {...listOf('tokenSaleTypes')} isSearch={false} />
      <ListFilterRow label={t('category')} {...listOf('categories')} />
      <ListFilterRow label={t('tags')} {...listOf('tags')} />
      <ListFilterRow label={t('ecosystems')} {...listOf('ecosystems')} />
      <ListFilterRow label={t('blockchain')} {...listOf('blockchains')} />
      <ListFilterRow label={t('funds_and_investors')} {...listOf('funds')} />
      {isPast && range('roi', 'roi')}
      {isPast && range('ath_roi', 'athRoi')}
      {range('raise', 'raise')}
      {range('total_raise', 'totalRaise')}
      {isPast && range('market_cap', 'marketCap')}
      {range('initial_cap', 'initialCap')}
      {isPast && range('volume24h', 'volume24h')}
      {range('sale_price', 'salePrice')}
      {!isPast && range('x_score', 'twitterScore')}
    </FilterFormScreen>
  );
}

/**
 * Short names for the table below. `when` sorts the upcoming sales and `till` the others, in step
 * with the date row of the form; a sort by return is offered only once a sale is past.
 */
const { when, till, raise, initialCap, roi, athRoi } = ICOSortValue;

/** What the sales of each status can be sorted by, with the names of the texts. */
const sorts: Record<CrowdsaleStatus, [label: TextKey, value: ICOSortValue][]> = {
  upcoming: [
    ['sort_by.values.date', when],
    ['sort_by.values.raise', raise],
    ['sort_by.values.initial_cap', initialCap],
  ],
  active: [
    ['sort_by.values.date', till],
    ['sort_by.values.raise', raise],
    ['sort_by.values.initial_cap', initialCap],
  ],
  past: [
    ['sort_by.values.date', till],
    ['sort_by.values.raise', raise],
    ['sort_by.values.roi', roi],
    ['sort_by.values.ath_roi', athRoi],
  ],
};
