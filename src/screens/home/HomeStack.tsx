import { createSingleScreenNavigator } from '@/components/navigation/createSingleScreenNavigator';
import { RouteNames } from '@/core/routes';

import { Home } from './Home';

const Stack = createSingleScreenNavigator();

export default function HomeStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={RouteNames.HOME} component={Home} />
    </Stack.Navigator>
  );
}
