import { useEffect } from 'react';

import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { readPicture } from '@/components/pictures/readPicture';
import { preloadSheet } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { Networks } from '@/core/constants';
import type { TPortfolioTracker } from '@/core/records';
import { whenCalm } from '@/platform/calm';
import type { ImageName } from '@/theme';

/** Brings what the further tabs and the sheets begin with, while nothing moves. */
export function usePreparedTabs(portfolio: TPortfolioTracker | undefined, isLoaded: boolean) {
  const controller = useController(PortfolioTrackerController);
  const portfolioId = portfolio?.id;

  // What tells of a lost connection can't be brought any more when it is lost.
  useEffect(() => void preloadInTurn([preloadSheet, () => readPicture('wallet_warning')]), []);

  useEffect(() => {
    if (!isLoaded) return;
    // With its wallet chosen before, the list of transactions is drawn once.
    whenCalm().then(() => controller.portfolioTrackerTransactionFindInitWallet());
    preloadInTurn(comingPictures.map((name) => () => readPicture(name)));
  }, [controller, portfolioId, isLoaded]);
}

/** Transactions and the choice of networks show dozens of them at once. */
const comingPictures: ImageName[] = [
  'transaction_type_send',
  'transaction_type_receive',
  'transaction_type_swap',
  'transaction_type_transfer',
  ...Object.values(Networks).map(({ icon }) => icon),
];
