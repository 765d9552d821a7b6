/*
 * Connects the sheet of networks to the store, the controller and analytics. The stored choice
 * goes into useNetworkChoice, which keeps the working copy while networks are pressed. Each press
 * is logged and then applied to that copy, and the dismissal of the sheet hands the copy to the
 * controller.
 */
import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { EnumNetworks } from '@/core/enums';
import { useGetRPortfolioTrackerSettings } from '@/core/store';

import { TabPortfolioBottomSheetNetworks } from './TabPortfolioBottomSheetNetworks';
import { useNetworkChoice } from './useNetworkChoice';

/** The networks whose holdings are listed. The choice counts once the sheet is closed, in whichever way. */
export function TabPortfolioBottomSheetNetworksWrapper({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const controller = useController(PortfolioTrackerController);
  const stored = useGetRPortfolioTrackerSettings().selectedNetworks;
  // Two forms of one choice: selectedNetworks is narrowed to the available networks and is what
  // gets drawn, while choice is the full one, and that is what has to be saved.
  const { data, selectedNetworks, choice, onChangeNetwork } = useNetworkChoice(
    Object.values(EnumNetworks),
    stored,
  );

  const change = (network?: EnumNetworks) => {
    // The state before the press gives the logged word. With ['BTC'] shown, a press on BTC logs
    // "BTC off", on TRON "TRON on", and on the entry for all "All on". With undefined everything
    // was ticked, so any press logs "off".
    const wasOn = !selectedNetworks || (network !== undefined && selectedNetworks.includes(network));
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_SETTINGS_SELECT_NETWORK, [
      `${network ?? 'All'} ${wasOn ? 'off' : 'on'}`,
    ]);
    onChangeNetwork(network);
  };

  return (
    <TabPortfolioBottomSheetNetworks
      forwardRef={forwardRef}
      data={data}
      selectedNetworks={selectedNetworks}
      onChangeNetwork={change}
      onDismiss={() => controller.setPortfolioTrackerSettingsNetworks(choice)}
    />
  );
}
