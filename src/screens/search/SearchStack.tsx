import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { Search } from './Search';

const Stack = createStackNavigator();

/** The search over the whole market, above whatever it was opened from. */
export default function SearchStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.SEARCH__MAIN} component={Search} />
    </Stack.Navigator>
  );
}
