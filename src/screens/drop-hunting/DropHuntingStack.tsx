import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { DropHuntingDetail } from './detail/DropHuntingDetail';
import { DropHunting } from './list/DropHunting';
import { DropHuntingListFilters } from './list/DropHuntingListFilters';

const Stack = createStackNavigator();

/** What projects give to their early users, and what has to be done for it. */
export default function DropHuntingStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.DROP_HUNTING__LIST} component={DropHunting} />
      <Stack.Screen name={RouteNames.DROP_HUNTING__FILTERS} component={DropHuntingListFilters} />
      <Stack.Screen name={RouteNames.DROP_HUNTING__DETAIL} component={DropHuntingDetail} />
    </Stack.Navigator>
  );
}
