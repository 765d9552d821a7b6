import { startTransition, useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { requestPermissionPushNotification } from '@/hooks/usePushNotificationPermission';
import { storage } from '@/platform/storage';

type InitialRoute = typeof RouteNames.ONBOARDING_STACK | typeof RouteNames.TABS_BOTTOM_STACK;

/** Where the app opens; nothing until that is known. A device that can't tell opens on the tabs. */
export function useInitialRoute() {
  const [route, setRoute] = useState<InitialRoute>();

  useEffect(() => {
    isFirstRun()
      .then((isFirst) => {
        if (isFirst) return RouteNames.ONBOARDING_STACK;
        requestPermissionPushNotification();
        return RouteNames.TABS_BOTTOM_STACK;
      })
      .catch(() => RouteNames.TABS_BOTTOM_STACK)
      // Drawn in slices, the first screen lets its data and fonts arrive meanwhile, and is drawn only once.
      .then((opening) => startTransition(() => setRoute(opening)));
  }, []);

  return route;
}

async function isFirstRun() {
  const completed = await storage.getItem(AsyncStorageKeys.ONBOARDING_COMPLETED);
  const sessions = await storage.getItem(AsyncStorageKeys.SESSION_COUNT);
  return completed === null && sessions === null;
}
