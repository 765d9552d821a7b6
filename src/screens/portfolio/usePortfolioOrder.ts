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
  const [moved, setMoved] = useState<{ source: typeof source; portfolios: Portfolio[] }>();

  useEffect(() => {
    controller.getPortfolioSortSettings(isTrackerList).then(setSortedIds, () => setSortedIds([]));
  }, [controller, isTrackerList]);

  // Until the order is known the rows would only jump into it.
  const ordered = sortedIds ? orderPortfolios(source ?? [], sortedIds) : [];
  const portfolios = moved?.source === source ? (moved?.portfolios ?? ordered) : ordered;

  return {
    portfolios,
    move: (inNewOrder: Portfolio[]) => setMoved({ source, portfolios: inNewOrder }),
    save: () => {
      const ids = portfolios.map(({ id }) => id);
      setSortedIds(ids);
      quietly(() => controller.savePortfolioSortSettings(isTrackerList, ids));
    },
  };
}
