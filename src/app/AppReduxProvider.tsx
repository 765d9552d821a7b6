import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { ControllersProvider } from '@/controllers/useController';
import { persistor, store } from '@/core/store';
import { useKeyboardHeight } from '@/hooks/useKeyboardHeight';
import { osApiLevel } from '@/platform/device';

/** Controllers, safe area and store. Nothing below is drawn until the stored settings are read. */
export function AppReduxProvider({ children }: PropsWithChildren) {
  return (
    <ControllersProvider>
      <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.safeArea}>
        <AboveKeyboard>
          <Provider store={store}>
            <PersistGate persistor={persistor}>{children}</PersistGate>
          </Provider>
        </AboveKeyboard>
      </SafeAreaProvider>
    </ControllersProvider>
  );
}

/** Android tells how far the keyboard reaches above the navigation bar, beneath which the app may lie. */
function AboveKeyboard({ children }: PropsWithChildren) {
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.app, { paddingBottom: keyboardHeight && keyboardHeight + bottom }]}>{children}</View>
  );
}

// From level 35 on Android draws apps beneath its navigation bar.
const EDGE_TO_EDGE_API_LEVEL = 35;

const styles = StyleSheet.create({
  app: { flex: 1 },
  safeArea: {
    flex: 1,
    marginBottom: osApiLevel >= EDGE_TO_EDGE_API_LEVEL ? initialWindowMetrics?.insets.bottom : undefined,
  },
});
