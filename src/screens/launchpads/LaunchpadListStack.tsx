import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { LaunchpadList } from './list/LaunchpadList';
import { LaunchpadListFilter } from './list/LaunchpadListFilter';

const Stack = createStackNavigator();

/** The launchpads of each kind, with their filter. */
export default function LaunchpadListStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.LAUNCHPAD__LIST} component={LaunchpadList} />
      <Stack.Screen name={RouteNames.LAUNCHPAD__LIST_FILTERS} component={LaunchpadListFilter} />
    </Stack.Navigator>
  );
}
