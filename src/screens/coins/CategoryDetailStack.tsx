import { createStackNavigator } from '@react-navigation/stack';

import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { CoinsCategories, CoinsTags } from './coinGroups';

const Stack = createStackNavigator();

export default function CategoryDetailStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions}>
      <Stack.Screen name={RouteNames.COINS_CATEGORIES__CATEGORIES} component={CoinsCategories} />
      <Stack.Screen name={RouteNames.COINS_CATEGORIES__TAGS} component={CoinsTags} />
    </Stack.Navigator>
  );
}
