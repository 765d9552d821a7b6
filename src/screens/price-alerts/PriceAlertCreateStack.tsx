import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

import { PriceAlertCreate } from './form/PriceAlertCreate';
import { PriceAlertRadioButton, type PriceAlertRadioButtonParams } from './form/PriceAlertRadioButton';
import { PriceAlertSelectCoin } from './form/PriceAlertSelectCoin';
import { PriceAlertType } from './form/PriceAlertType';

const Stack = createStackNavigator<RouteParams & { PRICE_ALERT_RADIOBUTTON: PriceAlertRadioButtonParams }>();

/** The coin, then the form with its pickers. */
export default function PriceAlertCreateStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__SELECT_COIN} component={PriceAlertSelectCoin} />
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__CREATING} component={PriceAlertCreate} />
      <Stack.Screen name={RouteNames.PRICE_ALERT_RADIOBUTTON} component={PriceAlertRadioButton} />
      <Stack.Screen name={RouteNames.PRICE_ALERT_CREATE__SELECT_TYPE} component={PriceAlertType} />
    </Stack.Navigator>
  );
}
