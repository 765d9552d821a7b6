import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';

import { useLoaded } from './useLoaded';

/** Every coin in short, once the list is wanted. All who ask share one. */
export function useCompactCoins({ isWanted = true } = {}) {
  const coinsController = useController(CoinsController);
  return useLoaded(isWanted ? 'coins/compact-list' : undefined, () => coinsController.getCompactCoinsList(), {
    keepFor: DedupingIntervals.EXTRA_LONG,
  });
}
