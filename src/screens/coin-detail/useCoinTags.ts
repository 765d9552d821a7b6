import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { useGetRCoinsTags } from '@/core/store';
import { isMissing } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

/**
 * The tags of all coins; undefined if they could not be loaded. They come some time after the start of the app, and a
 * coin that is opened sooner asks for them.
 */
export function useCoinTags() {
  const coinsController = useController(CoinsController);
  const tags = useGetRCoinsTags();
  const loaded = useLoaded(tags.length ? undefined : 'coin-tags', () => coinsController.loadCoinTags());
  return isMissing(loaded) ? undefined : tags;
}
