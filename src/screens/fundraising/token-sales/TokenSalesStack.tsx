import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { TokenSalesList } from './TokenSalesList';
import { TokenSalesListSettings } from './TokenSalesListSettings';

const Stack = createStackNavigator();

/** The token sales of all projects, with the order and the filter of each status. */
export default function TokenSalesStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.TOKEN_SALES__LIST} component={TokenSalesList} />
      <Stack.Screen name={RouteNames.TOKEN_SALES__LIST_SETTINGS} component={TokenSalesListSettings} />
    </Stack.Navigator>
  );
}
