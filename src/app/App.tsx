import { StyleSheet } from 'react-native';

import { GestureRoot } from '@/components/layout/GestureRoot';
import { RouteNames } from '@/core/routes';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useCheckLocale, useLocaleConfig } from '@/i18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { usePreloadedCoins } from '@/screens/coins/usePreloadedCoins';
import { StyleGuide, useAppFonts } from '@/theme';

import { FullMotion } from './FullMotion';
import { Network } from './Network';
import { useCheckAppVersion } from './useCheckAppVersion';
import { useCryptoCurrencyPrice } from './useCryptoCurrencyPrice';
import { useInitialRoute } from './useInitialRoute';
import { useIsOvalixAvailable } from './useIsOvalixAvailable';
import { useIsSettled } from './useIsSettled';
import { usePreloadedScreens } from './usePreloadedScreens';
import { useStartUp } from './useStartUp';
import { useSystemScheme } from './useSystemScheme';
import { useTrafficRecorder } from './useTrafficRecorder';

/** Starts the work of the whole app, and draws it once it is known where to begin. */
export function App() {
  const isDark = useGetRAppSchemaIsDark();
  const isSettled = useIsSettled();
  usePreloadedCoins();
  useSystemScheme();
  useTrafficRecorder();
  const { data: languages } = useCheckLocale({ isWanted: isSettled });
  useLocaleConfig(languages?.data);
  useCheckAppVersion();
  useIsOvalixAvailable();
  useCryptoCurrencyPrice({ isWanted: isSettled });
  usePreloadedScreens({ isWanted: isSettled });
  const hasFonts = useAppFonts();
  const initialRouteName = useInitialRoute();
  useStartUp();

  if (!initialRouteName || !hasFonts) return null;
  return (
    <GestureRoot style={isDark ? styles.dark : styles.light}>
      <FullMotion isWanted={isSettled || initialRouteName === RouteNames.ONBOARDING_STACK} />
      <AppNavigator initialRouteName={initialRouteName} />
      <Network />
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, backgroundColor: StyleGuide.palette.Darkmood_Backgrounds_primary },
  light: { flex: 1, backgroundColor: StyleGuide.palette.Lightmood_Backgrounds_primary },
});
