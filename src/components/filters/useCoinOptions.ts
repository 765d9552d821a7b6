import { useEffect, useEffectEvent, useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import {
  useGetRCoinsTags,
  useGetRExchanges,
  useGetRPlatformTokens,
  useRGetRCoinsCategories,
  useRGetRFunds,
} from '@/core/store';

/**
 * The lists that filters of coins choose from, with ids as texts or as numbers. They come some time after the start of
 * the app; a filter that is opened sooner asks for those that are missing.
 */
export function useCoinOptions<Id extends string | number>(asId: (id: number) => Id) {
  const coinsController = useController(CoinsController);
  const [isLoading, setIsLoading] = useState(true);

  const exchanges = useGetRExchanges();
  const funds = useRGetRFunds();
  const platforms = useGetRPlatformTokens();
  const categories = useRGetRCoinsCategories();
  const tags = useGetRCoinsTags();

  const loadMissing = () =>
    Promise.all([
      exchanges.length || coinsController.getExchanges(),
      funds.length || coinsController.getFunds(),
      platforms.length || coinsController.getCoinTokens(),
      categories.length || coinsController.getCoinsCategories(),
      tags.length || coinsController.getCoinTags(),
    ]);
  const start = useEffectEvent(loadMissing);
  useEffect(() => {
    start().finally(() => setIsLoading(false));
  }, []);

  const refresh = async () => {
    setIsLoading(true);
    await loadMissing();
    setIsLoading(false);
  };

  /** An empty list isn't loaded yet: the service never sends one. */
  const offer = (list: readonly { id: number; name: string }[]) =>
    list.length ? list.map(({ id, name }) => ({ id: asId(id), name })) : undefined;
  return {
    data: {
      exchanges: offer(exchanges),
      funds: offer(funds),
      platforms: offer(platforms),
      categories: offer(categories),
      tags: offer(tags),
    },
    isLoading,
    refresh,
  };
}
