import { RouteNames } from '@/core/routes';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterPeriod } from './commonFilterScreens';

interface PeriodFilterRowProps {
  label: string;
  period: FilterPeriod;
  onChange: (period: FilterPeriod) => void;
}

/** The row of a filter that is a span of days; it opens the calendar. */
export function PeriodFilterRow({ label, period, onChange }: PeriodFilterRowProps) {
  const open = useOpenCommonFilter();
  return (
    <CommonFilterBtnNavigate
      label={label}
      value={[period.from, period.to].filter(Boolean).join(' — ')}
      onPress={() => open(RouteNames.COMMON_FILTER__CALENDAR, { date: period, onSubmit: onChange })}
    />
  );
}
