import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import {
  PortfolioTrackerController,
  transactionsSupportedNetworks,
} from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioTrackerTransactionsSelectedNetworks } from '@/core/store';

import { TabPortfolioBottomSheetNetworks } from '../networks/TabPortfolioBottomSheetNetworks';
import { useNetworkChoice } from '../networks/useNetworkChoice';

/** The networks whose transactions are listed. The choice counts once the sheet is closed, in whichever way. */
export function TabPortfolioTrackerTransactionsBottomSheetNetworksWrapper({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const controller = useController(PortfolioTrackerController);
  const stored = useGetRPortfolioTrackerTransactionsSelectedNetworks();
  const { choice, ...shown } = useNetworkChoice(transactionsSupportedNetworks, stored);

  return (
    <TabPortfolioBottomSheetNetworks
      forwardRef={forwardRef}
      {...shown}
      onDismiss={() => controller.setPortfolioTrackerTransactionsSelectedNetworks(choice)}
    />
  );
}
