import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { VestingList } from './VestingList';
import { VestingListFilters } from './VestingListFilters';

const Stack = createStackNavigator();

/** The market's next unlocks, with their filter. */
export default function VestingStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.TOKEN_UNLOCK__LIST} component={VestingList} />
      <Stack.Screen name={RouteNames.TOKEN_UNLOCK__FILTERS} component={VestingListFilters} />
    </Stack.Navigator>
  );
}
