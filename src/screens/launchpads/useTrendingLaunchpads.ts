import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { PlatformsType } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

/** The launchpads of a kind that most people look at these days. */
export function useTrendingLaunchpads(type: PlatformsType) {
  const controller = useController(MainController);
  return useLoaded(['ido-platforms/widgets/trending', type], () =>
    controller.fetchIdoPlatformsTrending({ type }),
  );
}
