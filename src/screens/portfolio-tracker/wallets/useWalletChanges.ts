import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { displayWalletName } from '@/core/format';
import type { TPortfolioTracker, TPortfolioTrackerWallet } from '@/core/records';
import { useGetRPortfolioTrackerListWithDefaultArray } from '@/core/store';
import { useSending } from '@/hooks/useSending';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';

const MOST_WALLETS = 10;

/** A wallet keeps its id in every portfolio that follows it. */
export const holdsWallet = (portfolio: TPortfolioTracker, wallet: TPortfolioTrackerWallet) =>
  portfolio.wallets.some(({ id }) => id === wallet.id);

/** Adds wallets to portfolios and takes them out, one change at a time. */
export function useWalletChanges() {
  const controller = useController(PortfolioTrackerController);
  const { t } = useLocale();
  const portfolios = useGetRPortfolioTrackerListWithDefaultArray();
  const { isSending, send } = useSending();

  const removeFrom = (holders: readonly TPortfolioTracker[], wallet: TPortfolioTrackerWallet) =>
    send(() =>
      controller.deleteWalletFrom(
        holders.map(({ id }) => id),
        wallet.id,
      ),
    );
  const askToRemove = (holders: readonly TPortfolioTracker[], wallet: TPortfolioTrackerWallet) =>
    askBeforeDeleting(
      (word) =>
        t(`alert.delete_wallet.${word}`, {
          address: displayWalletName(wallet.address),
          portfolios: holders.map(({ name }) => name).join('\n'),
        }),
      () => removeFrom(holders, wallet),
    );
  const findHolders = (wallet: TPortfolioTrackerWallet) =>
    portfolios.filter((portfolio) => holdsWallet(portfolio, wallet));

  const toggle = (wallet: TPortfolioTrackerWallet, portfolio: TPortfolioTracker) => {
    if (holdsWallet(portfolio, wallet)) {
      // A wallet that no other portfolio follows is deleted.
      if (findHolders(wallet).length > 1) removeFrom([portfolio], wallet);
      else askToRemove([portfolio], wallet);
    } else if (portfolio.wallets.length >= MOST_WALLETS) {
      showAlert(t('alert.portfolio_limit_error.title'), t('alert.portfolio_limit_error.message'));
    } else {
      send(() => controller.addPortfolioWallet(wallet.address, portfolio.id));
    }
  };

  return {
    isBusy: isSending,
    toggle,
    removeEverywhere: (wallet: TPortfolioTrackerWallet) => askToRemove(findHolders(wallet), wallet),
  };
}
