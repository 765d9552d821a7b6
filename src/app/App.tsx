import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { useCheckLocale } from '@/i18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { StyleGuide, useAppFonts } from '@/theme';

import { Network } from './Network';
import { useCheckAppVersion } from './useCheckAppVersion';
import { useCryptoCurrencyPrice } from './useCryptoCurrencyPrice';
import { useInitialRoute } from './useInitialRoute';
import { useIsOvalixAvailable } from './useIsOvalixAvailable';
import { useStartUp } from './useStartUp';
import { useSystemScheme } from './useSystemScheme';
import { useTrafficRecorder } from './useTrafficRecorder';

/** Starts the work of the whole app, and draws it once it is known where to begin. */
export function App() {
  const isDark = useGetRAppSchemaIsDark();
  useSystemScheme();
  useTrafficRecorder();
  useCheckLocale();
  useCheckAppVersion();
  useIsOvalixAvailable();
  useCryptoCurrencyPrice();
  const hasFonts = useAppFonts();
  const initialRouteName = useInitialRoute();
  useStartUp();

  if (!initialRouteName || !hasFonts) return null;
  return (
    <GestureHandlerRootView style={isDark ? styles.dark : styles.light}>
      <BottomSheetModalProvider>
        <ReducedMotionConfig mode={ReduceMotion.Never} />
        <AppNavigator initialRouteName={initialRouteName} />
        <Network />
      </BottomSheetModalProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, backgroundColor: StyleGuide.palette.Darkmood_Backgrounds_primary },
  light: { flex: 1, backgroundColor: StyleGuide.palette.Lightmood_Backgrounds_primary },
});
