import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { PriceAlerts } from './PriceAlerts';

const Stack = createStackNavigator();

export default function PriceAlertsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.PRICE_ALERTS__LIST} component={PriceAlerts} />
    </Stack.Navigator>
  );
}
