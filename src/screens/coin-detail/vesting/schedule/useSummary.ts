import { useLocale } from '@/i18n';

import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { templateVestingSummary } from '../vestingSummary';

/** Tells how an allocation is released, in one line. */
export function useSummary() {
  const { t } = useLocale();
  const { vesting } = useVestingModel();
  return (allocation: VestingAllocation) =>
    !allocation.unlock_type
      ? ''
      : templateVestingSummary(allocation, vesting.total_start_date, (id, values) =>
          t(`VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.${id}`, values),
        );
}
