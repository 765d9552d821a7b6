import { useState } from 'react';

import { useGetRPortfolioTrackerSelected } from '@/core/store';

import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';

/** The card in sight. Each step of a first load, and a wallet that has gone, lead back to the total. */
export function useCarouselIndex() {
  const { balanceLoading } = usePortfolioTrackerBalance();
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];
  const [chosen, choose] = useState({ balanceLoading, index: 0 });

  const isValid = chosen.balanceLoading === balanceLoading && chosen.index <= wallets.length;
  return [isValid ? chosen.index : 0, (index: number) => choose({ balanceLoading, index })] as const;
}
