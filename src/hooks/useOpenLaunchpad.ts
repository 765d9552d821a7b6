import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

import { useOpenAbove } from './useOpenAbove';

/** Opens the page of a launchpad. */
export function useOpenLaunchpad() {
  const open = useOpenAbove();
  return (launchpad: Pressed) =>
    open(RouteNames.LAUNCHPAD_DETAIL_STACK, RouteNames.LAUNCHPAD_DETAIL__MAIN, {
      key: launchpad.key,
      pressed: launchpad,
    });
}
