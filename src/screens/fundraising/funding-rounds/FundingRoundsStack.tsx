import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { FundingRoundsList } from './FundingRoundsList';
import { FundingRoundsSettings } from './FundingRoundsSettings';

const Stack = createStackNavigator();

/** The funding rounds of all projects, with their order and filter. */
export default function FundingRoundsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.FUNDING_ROUNDS__LIST} component={FundingRoundsList} />
      <Stack.Screen name={RouteNames.FUNDING_ROUNDS__SETTINGS} component={FundingRoundsSettings} />
    </Stack.Navigator>
  );
}
