import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { WatchListAddCoins } from './WatchListAddCoins';
import { WatchListCoins } from './WatchListCoins';
import { WatchListCreate } from './WatchListCreate';
import { WatchListRename } from './WatchListRename';
import { WatchListSelect } from './WatchListSelect';

const Stack = createStackNavigator();

/** The watchlist tab. Its other pages open above the tab bar, in a second stack of this kind. */
export default function WatchListCoinsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.WATCHLIST_COINS__MAIN} component={WatchListCoins} />
      <Stack.Screen name={RouteNames.WATCHLIST_COINS__SELECT_WATCHLIST} component={WatchListSelect} />
      <Stack.Screen name={RouteNames.WATCHLIST_COINS__CREATE_WATCHLIST} component={WatchListCreate} />
      <Stack.Screen name={RouteNames.WATCHLIST_COINS__RENAME_WATCHLIST} component={WatchListRename} />
      <Stack.Screen name={RouteNames.WATCHLIST_COINS__ADD_COINS} component={WatchListAddCoins} />
    </Stack.Navigator>
  );
}
