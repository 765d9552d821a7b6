import { createSingleScreenNavigator } from '@/components/navigation/createSingleScreenNavigator';
import { RouteNames } from '@/core/routes';

import { CoinsTabs } from './CoinsTabs';

const Stack = createSingleScreenNavigator();

export default function CoinsStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={RouteNames.COINS_LIST} component={CoinsTabs} />
    </Stack.Navigator>
  );
}
