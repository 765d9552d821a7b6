import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { LaunchpadDetail } from './detail/LaunchpadDetail';
import { LaunchpadDetailContextProvider } from './detail/LaunchpadDetailContextProvider';
import { LaunchpadDetailFilterList } from './detail/sales/LaunchpadDetailFilterList';

const Stack = createStackNavigator();

/** One launchpad with all of its screens. A launchpad that is opened from here gets a stack of its own above. */
export default function LaunchpadDetailStack() {
  return (
    <LaunchpadDetailContextProvider>
      <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
        <Stack.Screen name={RouteNames.LAUNCHPAD_DETAIL__MAIN} component={LaunchpadDetail} />
        <Stack.Screen name={RouteNames.LAUNCHPAD_DETAIL__FILTER_LIST} component={LaunchpadDetailFilterList} />
      </Stack.Navigator>
    </LaunchpadDetailContextProvider>
  );
}
