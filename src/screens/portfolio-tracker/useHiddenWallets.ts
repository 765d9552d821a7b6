import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerSettings } from '@/core/store';

/** The wallets of the portfolio that its total leaves out. Others may be left over from another portfolio. */
export function useHiddenWallets() {
  const portfolio = useGetRPortfolioTrackerSelected();
  const { selectedWallets = [] } = useGetRPortfolioTrackerSettings();
  return selectedWallets.filter((address) => portfolio?.wallets.some((wallet) => wallet.address === address));
}
