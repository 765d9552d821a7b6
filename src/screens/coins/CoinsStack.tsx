import { createStackNavigator } from '@react-navigation/stack';

import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { CoinsTabs } from './CoinsTabs';

const Stack = createStackNavigator();

export default function CoinsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions}>
      <Stack.Screen name={RouteNames.COINS_LIST} component={CoinsTabs} />
    </Stack.Navigator>
  );
}
