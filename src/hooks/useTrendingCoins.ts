import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TCoinListItem } from '@/core/records';
import { useGetRCoinsTrending } from '@/core/store';

import type { Loaded } from './loaded';
import { useLoaded } from './useLoaded';

/** The coins that most people look at these days. They come with the start of the app; where they didn't, ask here. */
export function useTrendingCoins(): Loaded<TCoinListItem[]> {
  const coinsController = useController(CoinsController);
  const known = useGetRCoinsTrending();
  const missing = useLoaded(known.length ? undefined : 'coins/trending', () =>
    coinsController.loadCoinsTrending(),
  );
  return known.length ? { ...missing, data: known } : missing;
}
