import { useNavigation } from '@react-navigation/native';

import { PLUS_BUTTON_ROOM, PlusButton } from '@/components/controls/PlusButton';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';

/** Leads to a new transaction. */
export function AddButton() {
  const navigation = useNavigation();
  const tabBar = useGetTabNavigatorHeight();

  const add = () => {
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_ADD_TRANSACTION_CLICK, ['add']);
    navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN);
  };

  return <PlusButton onPress={add} above={tabBar} />;
}

export const useAddButtonRoom = () => useGetTabNavigatorHeight() + PLUS_BUTTON_ROOM;
