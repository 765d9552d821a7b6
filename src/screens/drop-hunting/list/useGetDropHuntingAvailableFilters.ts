import { DropHuntingController } from '@/controllers/DropHuntingController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { useLoaded } from '@/hooks/useLoaded';

/** What the activities can be filtered by, and the coins that a search looks through. */
export function useGetDropHuntingAvailableFilters() {
  const controller = useController(DropHuntingController);
  return useLoaded('drop-hunting/activities/table/filters', () => controller.fetchActivityTableFilters(), {
    keepFor: DedupingIntervals.EXTRA_LONG,
  });
}
