import { useEffect } from 'react';

import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { readPicture } from '@/components/pictures/readPicture';
import { preloadSheet } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import type { TPortfolioTracker } from '@/core/records';
import { whenCalm } from '@/platform/calm';

/** Loads what the other tabs and the sheets show first, while the app is idle. */
export function usePreparedTabs(portfolio: TPortfolioTracker | undefined, isLoaded: boolean) {
  const controller = useController(PortfolioTrackerController);
  const portfolioId = portfolio?.id;

  // What reports a lost connection has to be loaded before that.
  useEffect(() => void preloadInTurn([preloadSheet, () => readPicture('wallet_warning')]), []);

  useEffect(() => {
    if (!isLoaded) return;
    // With its wallet chosen before, the list of transactions is drawn once.
    whenCalm().then(() => controller.portfolioTrackerTransactionFindInitWallet());
  }, [controller, portfolioId, isLoaded]);
}
