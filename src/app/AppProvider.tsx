import { SWRConfig, type Cache } from 'swr';

import { ErrorBoundary } from '@/components/layout/ErrorBoundary';

import { App } from './App';
import { AppReduxProvider } from './AppReduxProvider';
import { ErrorScreen } from './ErrorScreen';

/** The root of the app. A failure outside of all screens ends here, and the way back builds everything below anew. */
export function AppProvider() {
  return (
    <ErrorBoundary face={(_, retry) => <ErrorScreen onPress={retry} />}>
      <SWRConfig value={requestCache}>
        <AppReduxProvider>
          <App />
        </AppReduxProvider>
      </SWRConfig>
    </ErrorBoundary>
  );
}

const always = () => true;

// An empty cache for every mount. Screens refresh by their own rules, so the cache never waits for a connection
// or a visible page, and never asks again by itself.
const requestCache = {
  provider: (): Cache => new Map(),
  isOnline: always,
  isVisible: always,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  shouldRetryOnError: false,
};
