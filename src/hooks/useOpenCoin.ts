import type { Pressed } from '@/core/routeParams';
import { RouteNames, type RouteName } from '@/core/routes';

import { useOpenAbove } from './useOpenAbove';

/** Opens the page of a coin. */
export function useOpenCoin() {
  const open = useOpenAbove();
  return (coin: Pressed, initialTab?: RouteName) =>
    open(RouteNames.COIN_DETAIL_STACK, RouteNames.COIN_DETAIL__MAIN, {
      coinKey: coin.key,
      pressed: coin,
      initialTab,
    });
}
