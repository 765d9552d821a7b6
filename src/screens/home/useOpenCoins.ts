import { StackActions, useNavigation } from '@react-navigation/native';

import { RouteNames, type RouteName } from '@/core/routes';

/** The ways from home to a coin and to the lists of them. */
export function useOpenCoins() {
  const navigation = useNavigation();
  return {
    openCoin: (coinKey: string) =>
      navigation.dispatch(
        StackActions.push(RouteNames.COIN_DETAIL_STACK, {
          screen: RouteNames.COIN_DETAIL__MAIN,
          params: { coinKey },
        }),
      ),
    openList: (screen: RouteName) =>
      navigation.navigate(RouteNames.TABS_COINS, { screen: RouteNames.COINS_LIST, params: { screen } }),
  };
}
