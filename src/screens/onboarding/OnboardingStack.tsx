import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { OnboardingNotifications } from './OnboardingNotifications';
import { OnboardingSettings } from './OnboardingSettings';
import { OnBoardingWatchListCoins } from './OnBoardingWatchListCoins';
import { OnboardingWelcome } from './OnboardingWelcome';
import { SelectSections } from './SelectSections';

const Stack = createStackNavigator();

/** The first run: a minute of choices, each of which can be left out. */
export default function OnboardingStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.ONBOARDING_WELCOME} component={OnboardingWelcome} />
      <Stack.Screen name={RouteNames.ONBOARDING_SELECT_SECTIONS} component={SelectSections} />
      <Stack.Screen name={RouteNames.ONBOARDING_WATCHLIST_COINS} component={OnBoardingWatchListCoins} />
      <Stack.Screen name={RouteNames.ONBOARDING_NOTIFICATIONS} component={OnboardingNotifications} />
      <Stack.Screen name={RouteNames.ONBOARDING_SETTINGS} component={OnboardingSettings} />
    </Stack.Navigator>
  );
}
