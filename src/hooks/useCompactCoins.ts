import useSWR from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';

/** Every coin in short. All who ask share one list. */
export function useCompactCoins() {
  const coinsController = useController(CoinsController);
  return useSWR('coins/compact-list', () => coinsController.getCompactCoinsList(), {
    dedupingInterval: DedupingIntervals.EXTRA_LONG,
  });
}
