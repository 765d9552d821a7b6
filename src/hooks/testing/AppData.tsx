import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { SWRConfig } from 'swr';

import { store } from '@/core/store';

/** What hooks that load data need around them: the app's store, and an empty request cache for each test. */
export const AppData = ({ children }: PropsWithChildren) => (
  <SWRConfig value={{ provider: () => new Map(), shouldRetryOnError: false }}>
    <Provider store={store}>{children}</Provider>
  </SWRConfig>
);
