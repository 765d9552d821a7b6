import { createContext, useContext } from 'react';

import type { TPortfolioTrackerBalance } from '@/core/records';

import type { BalanceLoading, FailedWallets } from './balance/TrackerBalance';

type PortfolioTrackerBalance = {
  balance?: TPortfolioTrackerBalance;
  /** How far a load network by network has come. */
  balanceLoading?: BalanceLoading;
  isRefreshing: boolean;
  /** Not a single network has answered. */
  isFailed?: boolean;
  /** What could not be read. */
  failedWalletRequests?: FailedWallets;
  onRefreshBalance: () => void;
  /** Shows what could not be read; absent while that is asked for again. */
  onShowFailed?: () => void;
};

/** What the wallets hold, for all tabs of the portfolio. */
export const PortfolioTrackerContext = createContext<PortfolioTrackerBalance>({
  isRefreshing: false,
  onRefreshBalance: () => {},
});

export const usePortfolioTrackerBalance = () => useContext(PortfolioTrackerContext);
