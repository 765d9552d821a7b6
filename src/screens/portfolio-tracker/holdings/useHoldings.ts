import { useState } from 'react';

import { useGetRPortfolioTrackerHiddeSmallBalance, useGetRPortfolioTrackerSettings } from '@/core/store';

import { usePortfolioTrackerBalance } from '../PortfolioTrackerContext';
import { mergeHoldings, sumValues } from './mergeHoldings';
import {
  nextHoldingsSort,
  sortHoldings,
  type HoldingsSort,
  type TPortfolioTrackerHoldingsSort,
} from './sortHoldings';

/** The rows of the table and what they are worth together. Without an address all wallets count. */
export function useHoldings(wallet: string | undefined) {
  const { balance } = usePortfolioTrackerBalance();
  const { selectedNetworks, selectedWallets, selectedPeriod } = useGetRPortfolioTrackerSettings();
  const threshold = useGetRPortfolioTrackerHiddeSmallBalance();
  const [search, setSearch] = useState('');
  const [sort, setSort] = useState<HoldingsSort>({ value: 'HOLDING', direction: 'DESC' });

  const holdings = mergeHoldings(balance, {
    wallet,
    hiddenWallets: selectedWallets,
    networks: selectedNetworks,
    threshold,
    search,
  });

  return {
    rows: sortHoldings(holdings, sort, selectedPeriod),
    totalUSD: sumValues(holdings),
    sort,
    sortBy: (column: TPortfolioTrackerHoldingsSort) => setSort(nextHoldingsSort(sort, column)),
    search,
    setSearch,
  };
}
