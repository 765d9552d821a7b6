import { createContext, useContext, useDeferredValue, useEffect, useRef, useState } from 'react';

import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { quietly } from '@/core/quietly';
import { useGetRPortfolioManualCoins, useGetRPortfolioManualSelected } from '@/core/store';
import type { LoadedRows } from '@/hooks/loaded';
import { useAskAgain } from '@/hooks/useAskAgain';

/** Without the coins of the portfolio no row is drawn: they are what is loading or has failed here. */
type PortfolioRefresh = Omit<LoadedRows<never>, 'data'> & {
  /** Refreshes without a spinner, for whoever comes back. */
  renew: () => Promise<void>;
};

/** What both tabs of a portfolio are fed by. */
export const PortfolioRefreshContext = createContext<PortfolioRefresh>({
  isLoading: false,
  isFailed: false,
  isRefreshing: false,
  refresh: async () => {},
  renew: async () => {},
});

export const usePortfolioRefresh = () => useContext(PortfolioRefreshContext);

/** What the rows of both tabs are drawn from. Drawing thousands of new transactions must not block touches. */
export const useShownPortfolio = () => ({
  portfolio: useDeferredValue(useGetRPortfolioManualSelected()),
  coins: useDeferredValue(useGetRPortfolioManualCoins()),
});

/** Loads the portfolios and the coins of the selected one anew. */
export function useLoadPortfolio(): PortfolioRefresh {
  const controller = useController(PortfolioManualController);
  const { portfolio, coins = [] } = useShownPortfolio();
  const { id: portfolioId, holdings = {} } = portfolio ?? {};
  const [isRenewing, setIsRenewing] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isFailed, setIsFailed] = useState(false);
  const hasCoins = coins.length > 0;

  const renew = async () => {
    setIsRenewing(true);
    // The coins first: they are all that the rows wait for, and the portfolios take much longer to be read.
    const [coins] = await Promise.allSettled([
      controller.getPortfolioManualCoins(),
      controller.getPortfolioManualAll(),
    ]);
    setIsFailed(coins.status === 'rejected');
    setIsRenewing(false);
  };
  const refresh = async () => {
    setIsRefreshing(true);
    await renew();
    setIsRefreshing(false);
  };

  useAskAgain(isFailed && !isRenewing, renew);
  // A coin may have been bought for the first time just before the connection was lost.
  const known = new Set(coins.map(({ key }) => key));
  const lacksCoin = hasCoins && Object.keys(holdings).some((key) => !known.has(key));
  useAskAgain(lacksCoin && !isRenewing, () => quietly(() => controller.getPortfolioManualCoins()));

  // The tabs refresh the first portfolio when they are shown.
  const loadedId = useRef(portfolioId);
  useEffect(() => {
    if (portfolioId === loadedId.current) return;
    loadedId.current = portfolioId;
    renew();
  });

  return {
    isLoading: !hasCoins && (isRenewing || !isFailed),
    isFailed,
    isRefreshing,
    isRenewing,
    refresh,
    renew,
  };
}
