import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';

import { useLoaded } from './useLoaded';

/** The coins that most people look at these days. */
export function useTrendingCoins({ isWanted = true } = {}) {
  const coinsController = useController(CoinsController);
  return useLoaded(isWanted ? 'coins/trending' : undefined, () => coinsController.getCoinsTrending());
}
