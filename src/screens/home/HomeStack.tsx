import { createStackNavigator } from '@react-navigation/stack';

import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { Home } from './Home';

const Stack = createStackNavigator();

export default function HomeStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions}>
      <Stack.Screen name={RouteNames.HOME} component={Home} />
    </Stack.Navigator>
  );
}
