import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { quietly } from '@/core/quietly';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';

/** Shows whoever comes back the portfolios as they are now: another phone may have changed them. */
export function useRenewedPortfolios() {
  const controller = useController(PortfolioController);
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: () => quietly(controller.renew),
    time: DedupingIntervals.SHORT,
    isDisabledFirstLoad: true,
  });
}
