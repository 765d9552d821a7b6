import { DropHuntingController } from '@/controllers/DropHuntingController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

/** What stands above the list, each with an answer of its own. */
export function useWidgets() {
  const controller = useController(DropHuntingController);
  return {
    overview: useLoaded('drop-hunting/widgets/current-activity-overview', () =>
      controller.getWidgetsCurrentActivityOverview(),
    ),
    nextRewards: useLoaded('drop-hunting/widgets/next-rewards', () =>
      controller.getDropHuntingWidgetsNextRewards(),
    ),
    hotEvents: useLoaded('drop-hunting/widgets/hot-events', () =>
      controller.getDropHuntingWidgetsHotEvents(),
    ),
  };
}
