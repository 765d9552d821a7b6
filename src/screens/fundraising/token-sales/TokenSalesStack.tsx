import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { SaleTabs } from '../SaleTabs';
import { TokenSalesListSettings } from './TokenSalesListSettings';
import { TokenSalesListTab } from './TokenSalesListTab';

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

/** Who sells tokens to everybody: soon, now and before. */
const TokenSalesList = () => <SaleTabs list="TOKEN_SALES__LIST" component={TokenSalesListTab} />;
