import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';

import { useLoaded } from './useLoaded';

/** The currencies of the world with their prices. */
export function useFiatCoins({ isWanted = true } = {}) {
  const coinsController = useController(CoinsController);
  return useLoaded(isWanted ? 'coins/fiat' : undefined, () => coinsController.getFiatCoins(), {
    keepFor: DedupingIntervals.SHORT,
  });
}
