import { RouteNames } from '@/core/routes';

import { useOpenAbove } from './useOpenAbove';

/** Opens the page of a launchpad. */
export function useOpenLaunchpad() {
  const open = useOpenAbove();
  return (key: string) => open(RouteNames.LAUNCHPAD_DETAIL_STACK, RouteNames.LAUNCHPAD_DETAIL__MAIN, { key });
}
