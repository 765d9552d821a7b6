import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { useRGetFiatCoins } from '@/core/store';

import { useKeptList } from './useKeptList';

/** The currencies of the world with their prices. */
export function useFiatCoins() {
  const coinsController = useController(CoinsController);
  return useKeptList('coins/fiat', useRGetFiatCoins(), () => coinsController.loadFiatCoins());
}
