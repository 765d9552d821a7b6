import { useNavigation } from '@react-navigation/native';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { RouteNames } from '@/core/routes';
import { usePushNotifications } from '@/hooks/usePushNotifications';

/** Leads to the notifications of the wallets, and shows while they are saved. */
export function useNotificationsButton(): HeaderButtonProps {
  const navigation = useNavigation();
  const { isLoadingPortfolio, onSubmitPortfolioNotifications } = usePushNotifications();

  return {
    source: 'notification_settings',
    isLoading: isLoadingPortfolio,
    onPress: () =>
      navigation.navigate(RouteNames.NOTIFICATION_SETTINGS_STACK, {
        screen: RouteNames.NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER,
        params: { onSubmit: onSubmitPortfolioNotifications },
      }),
  };
}
