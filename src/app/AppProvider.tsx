import { Component } from 'react';
import { SWRConfig, type Cache } from 'swr';

import { recordError } from '@/platform/crashReports';

import { App } from './App';
import { AppReduxProvider } from './AppReduxProvider';
import { ErrorScreen } from './ErrorScreen';

type State = { error: boolean };

/** The root of the app. A failure while drawing ends here, and the way back builds everything below anew. */
export class AppProvider extends Component<object, State> {
  override state: State = { error: false };

  static getDerivedStateFromError(): State {
    return { error: true };
  }

  override componentDidCatch(error: Error) {
    recordError(error).catch(() => {});
  }

  override render() {
    if (this.state.error) return <ErrorScreen onPress={() => this.setState({ error: false })} />;
    return (
      <SWRConfig value={requestCache}>
        <AppReduxProvider>
          <App />
        </AppReduxProvider>
      </SWRConfig>
    );
  }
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
