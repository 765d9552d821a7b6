import { StackActions, useNavigation } from '@react-navigation/native';

import { RouteNames, type RouteName } from '@/core/routes';

/** Opens the page of a coin above what is shown, be that another coin's page, which then waits below. */
export function useOpenCoin() {
  const navigation = useNavigation();

  return (coinKey: string, initialTab?: RouteName) => {
    // The second tap of a double one finds the coin already in front.
    if (!navigation.isFocused()) return;
    const params = { coinKey, initialTab };
    navigation.dispatch(
      StackActions.push(RouteNames.COIN_DETAIL_STACK, { screen: RouteNames.COIN_DETAIL__MAIN, params }),
    );
  };
}
