import { createContext, useContext } from 'react';

import type { TPortfolioTrackerBalance } from '@/core/records';

import type { BalanceLoading } from './balance/TrackerBalance';

type PortfolioTrackerBalance = {
  balance?: TPortfolioTrackerBalance;
  /** How far a load network by network has come. */
  balanceLoading?: BalanceLoading;
  isRefreshing: boolean;
  /** Not a single network has answered. */
  isFailed?: boolean;
  /** Some wallet could not be read on some network. */
  isIncomplete?: boolean;
  onRefreshBalance: () => void;
  /** Tells what the balance lacks, unless that is on its way. */
  onShowFailed?: () => void;
};

/** What the wallets hold, for all tabs of the portfolio. */
export const PortfolioTrackerContext = createContext<PortfolioTrackerBalance>({
  isRefreshing: false,
  onRefreshBalance: () => {},
});

export const usePortfolioTrackerBalance = () => useContext(PortfolioTrackerContext);
