import { RouteNames, type RouteName } from '@/core/routes';

import { useOpenAbove } from './useOpenAbove';

/** Opens the page of a coin. */
export function useOpenCoin() {
  const open = useOpenAbove();
  return (coinKey: string, initialTab?: RouteName) =>
    open(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__MAIN, { coinKey, initialTab });
}
