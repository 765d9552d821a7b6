import { useNavigation } from '@react-navigation/native';

import { RouteNames, type RouteName } from '@/core/routes';

import { useCoinDetail } from './CoinDetailContext';
import { tabsOf } from './coinTabs';

/** Turns to a tab of the coin, also from the screens above the tabs; nothing when the coin doesn't have it. */
export function useOpenTab(screen: RouteName) {
  const navigation = useNavigation();
  const { data } = useCoinDetail();
  const hasTab = data && tabsOf(data).some(({ name }) => name === screen);
  if (!hasTab) return undefined;

  return () => navigation.navigate(RouteNames.COIN_DETAIL__MAIN, { screen }, { merge: true, pop: true });
}
