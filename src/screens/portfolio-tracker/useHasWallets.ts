import { useGetRPortfolioTrackerBalanceLoading, useGetRPortfolioTrackerSelected } from '@/core/store';

/** Whether there is anything to show; while the portfolio is renamed, nothing changes. */
export function useHasWallets() {
  const portfolio = useGetRPortfolioTrackerSelected();
  const isRenaming = useGetRPortfolioTrackerBalanceLoading();
  return isRenaming || Boolean(portfolio?.wallets.length);
}
