import { useCallback, useEffect, useState } from 'react';

import { hasPushPermission, requestPushPermission } from '@/platform/push';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';

/** Asks the user to allow notifications, and completes with the answer, whichever it is. */
export async function requestPermissionPushNotification() {
  await requestPushPermission().catch(() => {});
}

/** Whether notifications are allowed; asked again when the user comes back, perhaps from the system settings. */
export function usePushNotificationPermission() {
  const [answer, setAnswer] = useState<boolean>();

  const check = useCallback(() => {
    hasPushPermission().then(setAnswer, () => setAnswer((last) => last ?? false));
  }, []);

  useEffect(check, [check]);
  useCallbackFromBackgroundAppState(check);

  return { isHasPushPermission: answer ?? false, isAsked: answer !== undefined };
}
