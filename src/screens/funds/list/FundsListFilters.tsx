import { DaysFilterRow } from '@/components/filters/DaysFilterRow';
import { FilterHeading } from '@/components/filters/FilterHeading';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { SortButtons } from '@/components/filters/SortButtons';
import { upTo } from '@/components/filters/upTo';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import { FundsListSortValue } from '@/core/enums';
import { FundsListFilterInitialState, useRFundsListFilters, useRFundsListSort } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

/** The order and the filter of the funds. The list follows when the form is left. */
export function FundsListFilters() {
  const { t } = useLocale();
  const controller = useController(FundsController);
  const options = useLoaded('funds/table/filters', () => controller.getFundsListAvailableFilters());
  const { filter, set, reset, listOf, rangeOf } = useFilterForm(useRFundsListFilters(), options, (copy) =>
    controller.setFilters(copy),
  );
  const { filter: sort, update: updateSort } = useFilterCopy(useRFundsListSort(), (copy) =>
    controller.setSort(copy),
  );

  return (
    <FilterFormScreen title={t('header.title')} onReset={() => reset(FundsListFilterInitialState)}>
      <FilterHeading text={t('sort.label')} />
      <SortButtons
        choices={sorts.map(({ text, ...sortButton }) => ({ ...sortButton, label: t(`sort.value.${text}`) }))}
        selected={sort}
        onPress={(next) => updateSort(() => next)}
      />

      <FilterHeading text={t('filter.label')} />
      <ListFilterRow label={t('filter.value.type')} {...listOf('type')} />
      <ListFilterRow label={t('filter.value.tier')} {...listOf('tier')} isSearch={false} />
      <ListFilterRow label={t('filter.value.location')} {...listOf('location')} />
      <RangeFilterRow label={t('filter.value.retail_roi')} {...rangeOf('retailRoi', multiples)} />
      <RangeFilterRow label={t('filter.value.portfolio')} {...rangeOf('portfolio', counts)} />
      <RangeFilterRow label={t('filter.value.funding_rounds')} {...rangeOf('fundingRounds', counts)} />
      <RangeFilterRow label={t('filter.value.lead_investments')} {...rangeOf('leadInvestments', counts)} />
      <DaysFilterRow
        label={t('filter.value.latest_deal.label')}
        days={filter.latestDealMaxDaysAgo}
        stops={[1, 30, 90, 365]}
        unit={t('filter.value.latest_deal.days')}
        allText={t('filter.value.latest_deal.all')}
        onChange={set('latestDealMaxDaysAgo')}
      />
      <ListFilterRow label={t('filter.value.focus_area')} {...listOf('focusAreaAny', 'focusArea')} />
    </FilterFormScreen>
  );
}

const sorts = [
  { text: 'default', value: FundsListSortValue.default, icon: 'settings' },
  { text: 'portfolio', value: FundsListSortValue.portfolio },
  { text: 'last_deal', value: FundsListSortValue.latestDeal },
] as const;

const multiples = upTo([1, 10, 20, 60, 80, 100], {
  isDecimal: true,
  sliceMarks: false,
  marksOptions: { postSymbol: 'x' },
  inputPreSymbol: '',
});

const counts = upTo([10, 10, 50, 100, 200, 300, 300], { inputPreSymbol: '' });
