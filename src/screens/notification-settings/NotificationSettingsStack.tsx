import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { EarnHubNotificationsSettings } from './EarnHubNotificationsSettings';
import { MarketNotificationsSettings } from './MarketNotificationsSettings';
import { NotificationSettings } from './NotificationSettings';
import { NotificationsSound } from './portfolio/NotificationsSound';
import { PortfolioNotificationsSettings } from './portfolio/PortfolioNotificationsSettings';
import { PriceAlertsSettingsWallets } from './portfolio/PriceAlertsSettingsWallets';
import { WatchlistNotificationsSettings } from './WatchlistNotificationsSettings';

const Stack = createStackNavigator();

export default function NotificationSettingsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.NOTIFICATION_SETTINGS__MAIN} component={NotificationSettings} />
      <Stack.Screen
        name={RouteNames.NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER}
        component={PortfolioNotificationsSettings}
      />
      <Stack.Screen
        name={RouteNames.NOTIFICATION_SETTINGS__EARN_HUB}
        component={EarnHubNotificationsSettings}
      />
      <Stack.Screen name={RouteNames.NOTIFICATION_SETTINGS__MARKET} component={MarketNotificationsSettings} />
      <Stack.Screen name={RouteNames.NOTIFICATION_SETTINGS__SELECT_SOUND} component={NotificationsSound} />
      <Stack.Screen
        name={RouteNames.NOTIFICATION_SETTINGS__PORTFOLIO_WALLETS}
        component={PriceAlertsSettingsWallets}
      />
      <Stack.Screen
        name={RouteNames.NOTIFICATION_SETTINGS__WATCHLIST}
        component={WatchlistNotificationsSettings}
      />
    </Stack.Navigator>
  );
}
