import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { PriceAlertCreate } from './form/PriceAlertCreate';
import { PriceAlertSelectCoin } from './form/PriceAlertSelectCoin';
import { PriceAlertType } from './form/PriceAlertType';

const Stack = createStackNavigator();

/** The coin, then the form with its pickers. */
export default function PriceAlertCreateStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__SELECT_COIN} component={PriceAlertSelectCoin} />
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__CREATING} component={PriceAlertCreate} />
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__SELECT_TYPE} component={PriceAlertType} />
    </Stack.Navigator>
  );
}
