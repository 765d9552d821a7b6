import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';

const FIVE_MINUTES = 300_000;

/** Keeps the banners of the coin screens fresh while the app is in use. */
export function useAdBanners() {
  const mainController = useController(MainController);
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: () => mainController.updateAdBanners(),
    time: FIVE_MINUTES,
  });
}
