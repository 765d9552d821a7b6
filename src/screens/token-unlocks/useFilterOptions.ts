import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

/** What the unlocks can be filtered by. The list asks for it too, so that it is there when the filter opens. */
export function useFilterOptions() {
  const controller = useController(CoinDetailController);
  return useLoaded('consolidated-vesting/filters', () => controller.getConsolidatedVestingFilters());
}
