/*
 * Joins the list of funds and its filter in one stack. The list stands first, which makes it the
 * screen the stack opens with.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { FundsList } from './FundsList';
import { FundsListFilters } from './FundsListFilters';

/**
 * Made once, outside the component: a navigator created during a render would be a new type each
 * time and would mount its screens anew.
 */
const Stack = createStackNavigator();

/** The list of funds with its filter. */
export default function FundsListStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.FUNDS_LIST__MAIN} component={FundsList} />
      <Stack.Screen name={RouteNames.FUNDS_LIST__FILTERS} component={FundsListFilters} />
    </Stack.Navigator>
  );
}
