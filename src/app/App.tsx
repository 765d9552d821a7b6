import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { trafficRecorder } from '@/api';
import { GestureRoot } from '@/components/layout/GestureRoot';
import { AppShield } from '@/components/navigation/DoubleTapShield';
import { LateOverlay } from '@/components/navigation/LateOverlay';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { retryFailedPictures } from '@/components/pictures/failedPictures';
import { RouteNames } from '@/core/routes';
import { useGetRAppIsDevLogger, useRUserShowDevMenu } from '@/core/store';
import { useOnRetry } from '@/hooks/useOnRetry';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useTrendingCoins } from '@/hooks/useTrendingCoins';
import { useCheckLocale, useLocaleConfig } from '@/i18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { preloadCoinDetail } from '@/navigation/rootScreens';
import { preloadMenu } from '@/navigation/tabs/lateMenu';
import { preloadTabs } from '@/navigation/tabs/tabs';
import { setSystemScheme } from '@/platform/appearance';
import { whenCalm } from '@/platform/calm';
import { hideSplash } from '@/platform/splash';
import { uncoverings } from '@/platform/uncoverings';
import { usePreloadedCoins } from '@/screens/coins/usePreloadedCoins';
import { usePreloadedHome } from '@/screens/home/useHomeData';
import { type Colors, useAppFonts, useColors, useThemeStyles } from '@/theme';

import { FullMotion } from './FullMotion';
import { Network } from './Network';
import { Rates } from './Rates';
import { useCheckAppVersion } from './useCheckAppVersion';
import { useInitialRoute } from './useInitialRoute';
import { useIsOvalixAvailable } from './useIsOvalixAvailable';
import { useStartUp } from './useStartUp';

const Logger = lazyScreen(() => import('@/screens/settings/developer/Logger'));

/** Starts the work of the whole app, and draws it once it is known where to begin. */
export function App() {
  const styles = useThemeStyles(createStyles);
  usePreloadedCoins();
  usePreloadedHome();
  useSystemScheme();
  useTrafficRecorder();
  const { data: languages } = useCheckLocale({ isWanted: useIsSettled() });
  const hasTexts = useLocaleConfig(languages?.data);
  useCheckAppVersion();
  useIsOvalixAvailable();
  const areRatesWanted = useIsSettled();
  useTrendingCoins({ isWanted: useIsSettled() });
  const isMotionWanted = useIsSettled();
  usePreloadedScreens();
  useFailedPictures();
  const hasFonts = useAppFonts();
  const initialRouteName = useInitialRoute();
  const isDevLogger = useGetRAppIsDevLogger();
  useStartUp();

  const isReady = Boolean(initialRouteName) && hasTexts && hasFonts;
  useEffect(() => {
    if (isReady) hideSplash();
  }, [isReady]);

  if (!initialRouteName || !isReady) return null;
  return (
    <GestureRoot style={styles.app}>
      <SchemeStatusBar />
      <FullMotion isWanted={isMotionWanted || initialRouteName === RouteNames.ONBOARDING_STACK} />
      <AppNavigator initialRouteName={initialRouteName} />
      <AppShield />
      {isDevLogger && (
        <LateOverlay onClose={() => {}}>
          <Logger />
        </LateOverlay>
      )}
      <Network />
      <Rates isSettled={areRatesWanted} />
    </GestureRoot>
  );
}

// A slow phone shows its first coins within this time.
const FIRST_SCREEN_MS = 2500;

/**
 * Turns true once the first screen has had the device to itself and the app is idle, for one caller after the other.
 * Then the large lists and scripts are loaded that nobody waits for.
 */
function useIsSettled() {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => whenCalm().then(() => setIsSettled(true)), FIRST_SCREEN_MS);
    return () => clearTimeout(timer);
  }, []);

  return isSettled;
}

/** Keeps the system's own surfaces, such as alerts and keyboards, in the scheme that the user chose here. */
function useSystemScheme() {
  const { isDark, background } = useColors();

  useEffect(() => setSystemScheme(isDark, background), [isDark, background]);
}

/** Keeps the clock of the phone readable above all screens. */
function SchemeStatusBar() {
  const { isDark, background } = useColors();
  return (
    <StatusBar animated barStyle={isDark ? 'light-content' : 'dark-content'} backgroundColor={background} />
  );
}

/** Requests are recorded only for developers, and only while they want it. */
function useTrafficRecorder() {
  const isWanted = useGetRAppIsDevLogger();
  const isAllowed = useRUserShowDevMenu();

  useEffect(() => {
    trafficRecorder.setRecording(isWanted && isAllowed);
  }, [isWanted, isAllowed]);
}

/** What people open most. */
function usePreloadedScreens() {
  const isWanted = useIsSettled();
  useEffect(() => {
    if (isWanted) preloadInTurn([preloadMenu, preloadCoinDetail, ...preloadTabs]);
  }, [isWanted]);
}

/** Pictures have no "Try again" of their own: those that failed come with anything else, or when somebody comes back. */
function useFailedPictures() {
  useOnRetry(retryFailedPictures);
  useOnReturn(retryFailedPictures);
  useEffect(() => uncoverings.add(retryFailedPictures), []);
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({ app: { flex: 1, backgroundColor: background } });
