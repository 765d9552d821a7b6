import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { ControllersProvider } from '@/controllers/useController';
import { persistor, store } from '@/core/store';
import { useKeyboardHeight } from '@/hooks/useKeyboardHeight';
import { osApiLevel } from '@/platform/device';

/** Controllers, safe area and store. Nothing below is drawn until the stored settings are read. */
export function AppReduxProvider({ children }: PropsWithChildren) {
  const keyboardHeight = useKeyboardHeight();

  return (
    <ControllersProvider>
      <SafeAreaProvider
        initialMetrics={initialWindowMetrics}
        style={[styles.safeArea, { paddingBottom: keyboardHeight }]}
      >
        <Provider store={store}>
          <PersistGate persistor={persistor}>{children}</PersistGate>
        </Provider>
      </SafeAreaProvider>
    </ControllersProvider>
  );
}

// From level 35 on Android draws apps beneath its navigation bar.
const EDGE_TO_EDGE_API_LEVEL = 35;

const styles = StyleSheet.create({
  safeArea: {
    flex: 1,
    marginBottom: osApiLevel >= EDGE_TO_EDGE_API_LEVEL ? initialWindowMetrics?.insets.bottom : undefined,
  },
});
