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

export type FilterOptions = {
  data: readonly { id: number; name: string }[];
  isLoading: boolean;
  refresh: () => unknown;
};

/**
 * The lists that a filter of coins chooses from. They come some time after the start of the app; a filter that is
 * opened sooner asks for those that are missing.
 */
export function useFilterOptions() {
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

  const refresh = () => {
    setIsLoading(true);
    return loadMissing().finally(() => setIsLoading(false));
  };

  const offer = (data: FilterOptions['data']): FilterOptions => ({
    data,
    isLoading: isLoading && data.length === 0,
    refresh,
  });
  return {
    exchanges: offer(exchanges),
    funds: offer(funds),
    platforms: offer(platforms),
    categories: offer(categories),
    tags: offer(tags),
  };
}
