import { useEffect, useState } from 'react';

import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { quietly } from '@/core/quietly';
import { useGetRPortfolioAllList, useGetRPortfolioTrackerList } from '@/core/store';

import { orderPortfolios, type Portfolio } from './portfolios';

/** The portfolios in the user's order. What was moved counts for as long as the portfolios stay the same. */
export function usePortfolioOrder(isTrackerList: boolean) {
  const controller = useController(PortfolioController);
  const all = useGetRPortfolioAllList();
  const trackers = useGetRPortfolioTrackerList();
  const source: readonly Portfolio[] | undefined = isTrackerList ? trackers : all;
  const [sortedIds, setSortedIds] = useState<number[]>();

  useEffect(() => {
    controller.getPortfolioSortSettings(isTrackerList).then(setSortedIds, () => setSortedIds([]));
  }, [controller, isTrackerList]);

  // Until the order is known the rows would only jump into it.
  const portfolios = sortedIds ? orderPortfolios(source ?? [], sortedIds) : [];

  return {
    portfolios,
    move: (inNewOrder: Portfolio[]) => setSortedIds(inNewOrder.map(({ id }) => id)),
    save: () => {
      const ids = portfolios.map(({ id }) => id);
      quietly(() => controller.savePortfolioSortSettings(isTrackerList, ids));
    },
  };
}
