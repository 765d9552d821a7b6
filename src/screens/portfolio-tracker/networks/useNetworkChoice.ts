import { useState } from 'react';

import type { EnumNetworks } from '@/core/enums';
import { useGetRPortfolioTrackerSelected } from '@/core/store';

import { splitNetworks, toggleNetwork, type NetworkChoice } from './chooseNetworks';

/** The choice that an open sheet shows. It starts with the stored one, and anew when that is another one. */
export function useNetworkChoice(offered: readonly EnumNetworks[], stored: NetworkChoice) {
  const wallets = useGetRPortfolioTrackerSelected()?.wallets;
  const [choice, setChoice] = useState({ stored, selectedNetworks: stored });
  const data = splitNetworks(offered, wallets);
  const { selectedNetworks } = choice.stored === stored ? choice : { selectedNetworks: stored };

  return {
    data,
    selectedNetworks,
    onChangeNetwork: (network?: EnumNetworks) =>
      setChoice({ stored, selectedNetworks: toggleNetwork(selectedNetworks, network, data.available) }),
  };
}
