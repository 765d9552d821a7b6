import { config, CONFIG_BASE_URL } from '@/api';
import type { AppStore } from '@/core/store';

/** Sends the requests of this run to the server that the settings name, from the moment they are restored. */
export function followStoredBaseUrl(store: AppStore) {
  const follow = () => {
    const { _persist, app } = store.getState();
    if (!_persist?.rehydrated) return;
    unsubscribe();
    if (!app.isBaseUrlProd) config.baseURL = CONFIG_BASE_URL.test;
  };
  const unsubscribe = store.subscribe(follow);
  // The settings may have been restored already.
  follow();
}
