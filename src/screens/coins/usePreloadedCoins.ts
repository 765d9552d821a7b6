import { useEffect, useEffectEvent } from 'react';
import { mutate as forgetPreloaded, preload, useSWRConfig } from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useGetRAppDefaultLanding, useGetRCoinsFilters } from '@/core/store';

import { keyOfPages, loadNextPage, toQuestion, type LoadedPages } from './coinPages';
import { allCoins, FIRST_PERIOD } from './modes';

/**
 * When the app opens on the coins, asks for their first page before the screens are drawn. The list takes this request
 * over, and a reply that is quicker than the drawing spares it the skeleton.
 */
export function usePreloadedCoins() {
  const coinsController = useController(CoinsController);
  const { mutate: keep } = useSWRConfig();
  const landing = useGetRAppDefaultLanding();
  const filter = useGetRCoinsFilters();

  const ask = useEffectEvent(() => {
    if (landing !== RouteNames.TABS_COINS) return;
    const filters = coinsController.getCoinsListFilters(filter);
    const question = toQuestion(allCoins.mode, allCoins.defaultSort, FIRST_PERIOD, filters);
    const key = keyOfPages(question);
    preload(key, () => loadNextPage(coinsController, question)).then(
      (page: LoadedPages) => {
        keep<LoadedPages>(key, (newer) => newer ?? page, { revalidate: false });
        // Preloads wait outside of the app's cache, where this one would be the answer to the first pull.
        forgetPreloaded(key);
      },
      // The list tells of the failure.
      () => {},
    );
  });
  useEffect(() => ask(), []);
}
