import { createStackNavigator } from '@react-navigation/stack';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { GamificationTabs } from './GamificationTabs';

const Stack = createStackNavigator();

const Reward = lazyScreen(() => import('./reward-detail/Reward'));

/** Where points are earned and spent. */
export default function GamificationStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.EARN_HUB__MAIN} component={GamificationTabs} />
      <Stack.Screen name={RouteNames.EARN_HUB__REWARD_DETAIL} component={Reward} />
    </Stack.Navigator>
  );
}
