import { useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { storage } from '@/platform/storage';

import { chooseNudge, dismiss, dismissOwned, type DismissedNudges, type NudgeKind } from './nudges';
import { useOwnedKinds } from './useOwnedKinds';

/** The card to show now, if any. What was dismissed stays so on this device, whoever signs in. */
export function useNudges() {
  const owned = useOwnedKinds();
  const [hasRead, setHasRead] = useState(false);
  const [dismissed, setDismissed] = useState<DismissedNudges>();

  useEffect(() => {
    readDismissed().then(
      (record) => {
        setDismissed(record);
        setHasRead(true);
      },
      () => {},
    );
  }, []);

  const isReady = hasRead && owned.watchlist !== undefined;
  const upToDate = isReady ? dismissOwned(dismissed, owned) : dismissed;
  if (upToDate !== dismissed) setDismissed(upToDate);

  useEffect(() => {
    if (!hasRead || !dismissed) return;
    storage.setItem(AsyncStorageKeys.ONBOARDING_HOME_WIDGETS, JSON.stringify(dismissed)).catch(() => {});
  }, [hasRead, dismissed]);

  return {
    nudge: isReady ? chooseNudge(dismissed, owned) : undefined,
    close: (kind: NudgeKind) => setDismissed(dismiss(dismissed, kind)),
  };
}

async function readDismissed(): Promise<DismissedNudges | undefined> {
  const text = await storage.getItem(AsyncStorageKeys.ONBOARDING_HOME_WIDGETS);
  return text ? JSON.parse(text) : undefined;
}
