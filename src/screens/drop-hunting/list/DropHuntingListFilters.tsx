import { DaysFilterRow } from '@/components/filters/DaysFilterRow';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { DropHuntingController } from '@/controllers/DropHuntingController';
import { useController } from '@/controllers/useController';
import { DropHuntingActivityStatus } from '@/core/enums';
import { useRDropHuntingTableFilters } from '@/core/store';
import { useLocale } from '@/i18n';

import { useGetDropHuntingAvailableFilters } from './useGetDropHuntingAvailableFilters';

/** The filter of the activities. The list follows when the form is left. */
export function DropHuntingListFilters() {
  const { t } = useLocale();
  const controller = useController(DropHuntingController);
  const { filter, set, reset, listOf, recordsOf, rangeOf, conditionOf } = useFilterForm(
    useRDropHuntingTableFilters(),
    useGetDropHuntingAvailableFilters(),
    (copy) => controller.setActivityTableFilters(copy),
  );
  const statuses = Object.values(DropHuntingActivityStatus).map((id) => ({
    id,
    name: t(`status.values.${id.toLowerCase()}`),
  }));

  /** The store keeps a number of days as text. */
  const daysOf = (member: 'activityCreatedFrom' | 'statusUpdatedFrom') => ({
    days: filter[member],
    unit: t('days'),
    allText: t('all'),
    onChange: (days?: number) => set(member)(days ? String(days) : undefined),
  });

  return (
    <FilterFormScreen title={t('header.title')} onReset={() => reset({})}>
      <ListFilterRow label={t('task_type')} {...listOf('activityTypesAny', 'activityTypes')} />
      <ListFilterRow label={t('reward_type')} {...listOf('rewardTypes')} />
      <ListFilterRow label={t('status.label')} {...listOf('statuses', statuses)} />
      <DaysFilterRow label={t('new_activities')} stops={[1, 3, 7, 30]} {...daysOf('activityCreatedFrom')} />
      <DaysFilterRow
        label={t('latest_status_updates')}
        stops={[1, 7, 30, 90, 360]}
        {...daysOf('statusUpdatedFrom')}
      />
      <RangeFilterRow label={t('total_raise')} {...rangeOf(['totalRaiseMin', 'totalRaiseMax'], raise)} />
      <ListFilterRow label={t('categories')} {...recordsOf('categories')} />
      <ListFilterRow label={t('tags')} {...recordsOf('tags')} />
      <ListFilterRow label={t('ecosystems')} {...listOf('ecosystems')} {...conditionOf('ecosystems')} />
    </FilterFormScreen>
  );
}

const raise = {
  min: 0,
  max: DEFAULT_MAX_VALUES.raise,
  marks: [1e6, 1e6, 3e6, 10e6, 20e6, 50e6, 50e6],
  sliceMarks: true,
};
