import useSWR from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';

/** Every coin in short, once the list is wanted. All who ask share one. */
export function useCompactCoins({ isWanted = true } = {}) {
  const coinsController = useController(CoinsController);
  return useSWR(isWanted && 'coins/compact-list', () => coinsController.getCompactCoinsList(), {
    dedupingInterval: DedupingIntervals.EXTRA_LONG,
  });
}
