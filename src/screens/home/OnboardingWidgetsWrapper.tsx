import { useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { useRUserToken } from '@/core/store';
import { storage } from '@/platform/storage';

import { OnboardingWidgets } from './OnboardingWidgets';

/** Goes on where the first run ended, for those who went through it and have an account. */
export function OnboardingWidgetsWrapper() {
  const [hasCompletedOnboarding, setHasCompletedOnboarding] = useState(false);
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    storage.getItem(AsyncStorageKeys.ONBOARDING_COMPLETED).then(
      (completed) => setHasCompletedOnboarding(Boolean(completed)),
      () => {},
    );
  }, []);

  return hasCompletedOnboarding && isSignedIn ? <OnboardingWidgets /> : null;
}
