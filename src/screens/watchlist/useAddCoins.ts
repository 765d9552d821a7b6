import { useNavigation } from '@react-navigation/native';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';

/** Leads to the choice of the coins of a watchlist. */
export function useAddCoins() {
  const navigation = useNavigation();

  return (watchList: TWatchList) => {
    analyticsLogEvent(EnumAnalyticsEventType.WATCHLIST_ADD_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_CLICK);
    navigation.navigate(RouteNames.WATCHLIST_COINS_STACK, {
      screen: RouteNames.WATCHLIST_COINS__ADD_COINS,
      params: { watchList },
    });
  };
}
