/*
 * Checks that the stored choice of server takes effect whether it is followed before or after the
 * store has been restored. Each case writes the saved state first, since the store reads it once
 * it is made.
 */
import { config, CONFIG_BASE_URL } from '@/api';
import { createAppStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { followStoredBaseUrl } from './followStoredBaseUrl';

test.each([
  ['false', 'before', CONFIG_BASE_URL.test],
  ['false', 'after', CONFIG_BASE_URL.test],
  ['true', 'before', CONFIG_BASE_URL.prod],
])('the production server stored as %s, followed from %s the restore on: %s', async (isProd, when, url) => {
  // An earlier case may have left the test server here, and following never sets the production
  // one itself.
  config.baseURL = CONFIG_BASE_URL.prod;
  await storage.setItem(
    'persist:root',
    JSON.stringify({
      app: `{"isBaseUrlProd":${isProd}}`,
      _persist: '{"version":9,"rehydrated":true}',
    }),
  );
  const { store, persistor } = createAppStore();
  if (when === 'before') followStoredBaseUrl(store);
  // Waits until the saved state is back in the store.
  await new Promise<void>((resolve) => {
    persistor.subscribe(() => persistor.getState().bootstrapped && resolve());
  });
  if (when === 'after') followStoredBaseUrl(store);
  expect(config.baseURL).toBe(url);
});
