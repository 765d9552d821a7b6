import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';

import { useLoaded } from './useLoaded';

/** A short record of every coin, loaded once it is wanted. All who ask share one list. */
export function useCompactCoins({ isWanted = true } = {}) {
  const coinsController = useController(CoinsController);
  return useLoaded(isWanted ? 'coins/compact-list' : undefined, () => coinsController.getCompactCoinsList(), {
    keepFor: DedupingIntervals.EXTRA_LONG,
  });
}
