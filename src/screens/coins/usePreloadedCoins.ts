import { useEffect, useEffectEvent } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TCoinListItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRAppDefaultLanding, useGetRCoinsFilters } from '@/core/store';
import { useKeptPages } from '@/hooks/usePages';
import { useQuestion } from '@/hooks/useQuestion';

import { coinPages, questionOf, toQuery } from './coinPages';
import { allCoins, FIRST_PERIOD } from './modes';

/**
 * When the app opens on the coins, asks for their first page before the screens are drawn. The list takes this request
 * over, and a reply that is quicker than the drawing spares it the skeleton.
 */
export function usePreloadedCoins() {
  const coinsController = useController(CoinsController);
  const { preload } = useKeptPages<TCoinListItem>();
  const landing = useGetRAppDefaultLanding();
  const filters = coinsController.getCoinsListFilters(useGetRCoinsFilters());
  const query = toQuery(allCoins.mode, allCoins.defaultSort, FIRST_PERIOD, filters);
  const key = useQuestion(landing === RouteNames.TABS_COINS ? questionOf(query) : undefined);

  const ask = useEffectEvent(() => key && preload(key, coinPages(coinsController, query)));
  useEffect(() => void ask(), []);
}
