import { useState, useSyncExternalStore } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import { useRUserToken } from '@/core/store';

import { DailyClaim } from './DailyClaim';

/** The bonus of the day of whoever is signed in when the screen opens. */
export function useDailyClaim() {
  const controller = useController(GamificationController);
  const isSignedIn = Boolean(useRUserToken());
  const [claim] = useState(() => new DailyClaim(controller, isSignedIn));
  return { claim, ...useSyncExternalStore(claim.subscribe, claim.getState, claim.getState) };
}
