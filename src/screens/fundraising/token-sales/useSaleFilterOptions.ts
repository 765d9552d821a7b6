/*
 * Loads the filter options of one status and returns the state of that load with the options taken
 * from the store.
 */
import { ICOListController } from '@/controllers/ICOListController';
import { useController } from '@/controllers/useController';
import type { CrowdsaleStatus } from '@/core/enums';
import { useRICOListAvailableFilters } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

/** What the sales of a status can be filtered by. */
export function useSaleFilterOptions(status: CrowdsaleStatus) {
  const controller = useController(ICOListController);
  const loaded = useLoaded(['token sale filters', status], () => controller.getAvailableFilters(status));
  // `data` must come after the spread: the store's options then replace whatever the load itself
  // returned under that name.
  return { ...loaded, data: useRICOListAvailableFilters(status) };
}
