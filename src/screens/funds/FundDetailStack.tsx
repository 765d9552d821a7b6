import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { FundDetail } from './FundDetail';

const Stack = createStackNavigator();

/** One fund. Another one that is opened from here gets a stack of its own above. */
export default function FundDetailStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.FUND_DETAIL} component={FundDetail} />
    </Stack.Navigator>
  );
}
