import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { useGetRCoinsTrending } from '@/core/store';

import { useKeptList } from './useKeptList';

/** The coins that most people look at these days. */
export function useTrendingCoins() {
  const coinsController = useController(CoinsController);
  return useKeptList('coins/trending', useGetRCoinsTrending(), () => coinsController.loadCoinsTrending());
}
