import { createContext, useContext, useEffect, useRef, useState } from 'react';

import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';

type PortfolioRefresh = {
  isRefreshing: boolean;
  /** The coins could not be loaded, without which nothing is drawn. */
  isFailed: boolean;
  refresh: () => Promise<void>;
};

/** What both tabs of a portfolio are fed by. */
export const PortfolioRefreshContext = createContext<PortfolioRefresh>({
  isRefreshing: false,
  isFailed: false,
  refresh: async () => {},
});

export const usePortfolioRefresh = () => useContext(PortfolioRefreshContext);

/** Loads the portfolios and the coins of the selected one anew. */
export function useLoadPortfolio(portfolioId: number | undefined): PortfolioRefresh {
  const controller = useController(PortfolioController);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isFailed, setIsFailed] = useState(false);

  const refresh = async () => {
    setIsRefreshing(true);
    const [, coins] = await Promise.allSettled([
      controller.getPortfolioManualAll(),
      controller.getPortfolioManualCoins(),
    ]);
    setIsFailed(coins.status === 'rejected');
    setIsRefreshing(false);
  };

  // The tabs refresh the first portfolio when they are shown.
  const loadedId = useRef(portfolioId);
  useEffect(() => {
    if (portfolioId === loadedId.current) return;
    loadedId.current = portfolioId;
    refresh();
  });

  return { isRefreshing, isFailed, refresh };
}
