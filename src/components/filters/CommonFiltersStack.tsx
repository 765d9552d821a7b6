import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import type { CommonFilterScreens } from './commonFilterScreens';
import { FilterCalendar } from './FilterCalendar';
import { FilterCheckBox } from './FilterCheckBox';
import { FilterRange } from './FilterRange';
import { FilterSingleRange } from './FilterSingleRange';

const Stack = createStackNavigator<CommonFilterScreens>();

/** The screens on which the filter forms of all areas edit their lists, ranges and dates. */
export default function CommonFiltersStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.COMMON_FILTER__CHECKBOX} component={FilterCheckBox} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__CALENDAR} component={FilterCalendar} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__RANGE} component={FilterRange} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__VESTING_LIST_VESTING} component={FilterRange} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__CIRCULATING_SUPPLY} component={FilterRange} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__PRICE_CHANGE_USD} component={FilterRange} />
      <Stack.Screen name={RouteNames.COMMON_FILTER__SINGLE_RANGE} component={FilterSingleRange} />
    </Stack.Navigator>
  );
}
