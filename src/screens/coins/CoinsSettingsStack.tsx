import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { CoinsListFilters, type CoinsListFiltersParams } from './filters/CoinsListFilters';
import { PriceChangeFilter, type PriceChangeFilterParams } from './filters/PriceChangeFilter';

const Stack = createStackNavigator<{
  [RouteNames.COINS_LIST__FILTERS]: CoinsListFiltersParams;
  [RouteNames.COINS_LIST__FILTERS_PRICE_CHANGE]: PriceChangeFilterParams;
}>();

export default function CoinsSettingsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.COINS_LIST__FILTERS} component={CoinsListFilters} />
      <Stack.Screen name={RouteNames.COINS_LIST__FILTERS_PRICE_CHANGE} component={PriceChangeFilter} />
    </Stack.Navigator>
  );
}
