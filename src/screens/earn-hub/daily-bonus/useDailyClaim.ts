import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import { utcDayOf } from '@/core/format';
import { useRUserToken } from '@/core/store';
import { useNow } from '@/hooks/useNow';

import { DailyClaim } from './DailyClaim';

/** The bonus of the day of whoever is signed in when the screen opens. */
export function useDailyClaim() {
  const controller = useController(GamificationController);
  const isSignedIn = Boolean(useRUserToken());
  const [claim] = useState(() => new DailyClaim(controller, isSignedIn));
  const state = useSyncExternalStore(claim.subscribe, claim.getState, claim.getState);

  // Another day has another bonus, and begins the chain anew when this one went by without a claim.
  const today = utcDayOf(useNow('day'));
  const renew = useEffectEvent(() => {
    if (state.bonus) claim.refresh();
  });
  useEffect(() => renew(), [today]);

  return { claim, ...state };
}
