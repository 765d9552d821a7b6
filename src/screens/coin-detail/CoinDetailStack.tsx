import { useRoute, type RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

import { ScreenOptions } from '@/components/navigation/screenOptions';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

import { CoinDetail } from './CoinDetail';
import { CoinDetailProvider } from './CoinDetailProvider';

const Stack = createStackNavigator();

type StackRoute = RouteProp<RouteParams, 'COIN_DETAIL_STACK'>;

/** One coin with all of its screens. A coin that is opened from here gets a stack of its own above. */
export default function CoinDetailStack() {
  const { params } = useRoute<StackRoute>();

  return (
    <CoinDetailProvider coinKey={findCoinKey(params)}>
      <Stack.Navigator screenOptions={ScreenOptions}>
        <Stack.Screen name={RouteNames.COIN_DETAIL__MAIN} component={CoinDetail} />
      </Stack.Navigator>
    </CoinDetailProvider>
  );
}

/** Other features open the stack for their links alone, without a coin. */
function findCoinKey(stackParams: StackRoute['params'] | undefined) {
  const params: object = stackParams?.params ?? {};
  return 'coinKey' in params && typeof params.coinKey === 'string' ? params.coinKey : undefined;
}
