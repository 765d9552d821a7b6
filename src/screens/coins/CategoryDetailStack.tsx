import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { CoinsCategories, CoinsTags } from './coinGroups';
import { CoinsCategoriesFilters, type CoinsCategoriesFiltersParams } from './filters/CoinsCategoriesFilters';

const Stack = createStackNavigator<{
  [RouteNames.COINS_CATEGORIES__CATEGORIES]: { slug: string };
  [RouteNames.COINS_CATEGORIES__TAGS]: { slug: string };
  [RouteNames.COINS_CATEGORIES__FILTERS]: CoinsCategoriesFiltersParams;
}>();

export default function CategoryDetailStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.COINS_CATEGORIES__CATEGORIES} component={CoinsCategories} />
      <Stack.Screen name={RouteNames.COINS_CATEGORIES__TAGS} component={CoinsTags} />
      <Stack.Screen name={RouteNames.COINS_CATEGORIES__FILTERS} component={CoinsCategoriesFilters} />
    </Stack.Navigator>
  );
}
