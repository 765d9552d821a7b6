import { config, CONFIG_BASE_URL } from '@/api';
import { createAppStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { followStoredBaseUrl } from './followStoredBaseUrl';

test.each([
  ['false', CONFIG_BASE_URL.test],
  ['true', CONFIG_BASE_URL.prod],
])('with the production server stored as %s the run starts at %s', async (isBaseUrlProd, url) => {
  config.baseURL = CONFIG_BASE_URL.prod;
  await storage.setItem(
    'persist:root',
    JSON.stringify({
      app: `{"isBaseUrlProd":${isBaseUrlProd}}`,
      _persist: '{"version":9,"rehydrated":true}',
    }),
  );
  const { store, persistor } = createAppStore();
  followStoredBaseUrl(store);
  await new Promise<void>((resolve) => {
    persistor.subscribe(() => persistor.getState().bootstrapped && resolve());
  });
  expect(config.baseURL).toBe(url);
});
