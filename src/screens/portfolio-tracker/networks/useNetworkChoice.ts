import { useState } from 'react';

import { EnumNetworks } from '@/core/enums';
import { useGetRPortfolioTrackerSelected } from '@/core/store';

import { narrowChoice, splitNetworks, toggleNetwork, type NetworkChoice } from './chooseNetworks';

/** The choice that an open sheet shows. It starts with the stored one, and anew when that is another one. */
export function useNetworkChoice(offered: readonly EnumNetworks[], stored: NetworkChoice) {
  const wallets = useGetRPortfolioTrackerSelected()?.wallets;
  const [latest, setLatest] = useState({ stored, choice: stored });
  const data = splitNetworks(offered, wallets);
  const { choice } = latest.stored === stored ? latest : { choice: stored };

  return {
    data,
    /** Of the available ones. */
    selectedNetworks: narrowChoice(choice, data.available),
    /** What is to be stored. */
    choice,
    onChangeNetwork: (network?: EnumNetworks) =>
      setLatest({ stored, choice: toggleNetwork(choice, network, offered, wallets) }),
  };
}

/** The ticked ones of the offered networks that the wallets are on; nothing when these are all. */
export function useShownNetworks(
  stored: NetworkChoice,
  offered: readonly EnumNetworks[] = Object.values(EnumNetworks),
) {
  const wallets = useGetRPortfolioTrackerSelected()?.wallets;
  return narrowChoice(stored, splitNetworks(offered, wallets).available);
}
