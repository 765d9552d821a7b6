import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

import { useOpenAbove } from './useOpenAbove';

/** Opens the page of a fund. */
export function useOpenFund() {
  const open = useOpenAbove();
  return (fund: Pressed) =>
    open(RouteNames.FUND_DETAIL_STACK, RouteNames.FUND_DETAIL, { slug: fund.key, pressed: fund });
}
