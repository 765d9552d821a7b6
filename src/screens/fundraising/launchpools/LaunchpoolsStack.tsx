/*
 * Wraps the launchpool tabs in a stack navigator with the shared options and loader.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { SaleTabs } from '../SaleTabs';
import { LaunchpoolListTab } from './LaunchpoolListTab';

/**
 * Made once, outside the component: a navigator made while rendering would be a new component type
 * each time and would mount its screens anew.
 */
const Stack = createStackNavigator();

export default function LaunchpoolsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.LAUNCHPOOLS__LIST} component={LaunchpoolList} />
    </Stack.Navigator>
  );
}

/** Projects that give their tokens to those who lock other coins for them. */
const LaunchpoolList = () => <SaleTabs list="LAUNCHPOOLS__LIST" component={LaunchpoolListTab} />;
