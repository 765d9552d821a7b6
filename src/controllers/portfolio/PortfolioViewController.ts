import type { EnumNetworks, EnumPortfolioTrackerBalanceWalletInfoPeriod } from '@/core/enums';
import type {
  TPortfolioTrackerTransaction,
  TPortfolioTrackerTransactionCoin,
  TPortfolioTrackerWallet,
} from '@/core/records';
import {
  actionSetIsPortfolioTrackerHideBalance,
  actionSetPortfolioManualHideSmallBalance,
  actionSetPortfolioTrackerBalanceLoading,
  actionSetPortfolioTrackerHideSmallBalance,
  actionSetPortfolioTrackerSettingsNetworks,
  actionSetPortfolioTrackerSettingsPeriod,
  actionSetPortfolioTrackerSettingsWallets,
  actionSetPortfolioTrackerTransactionsSelectCoin,
  actionSetPortfolioTrackerTransactionsSelectedNetworks,
  actionSetPortfolioTrackerTransactionsSelectedTransaction,
  actionSetPortfolioTrackerTransactionsSelectedWallet,
  actionTogglePortfolioManualHiddenPrice,
} from '@/core/store';

import { UserDataController } from '../UserDataController';

/** How the portfolio screens show what they show. An absent choice of networks means all of them. */
export class PortfolioViewController extends UserDataController {
  setBalanceLoading(isLoading: boolean) {
    this.dispatch(actionSetPortfolioTrackerBalanceLoading(isLoading));
  }

  setPortfolioTrackerSettingsNetworks(networks?: EnumNetworks[]) {
    this.dispatch(actionSetPortfolioTrackerSettingsNetworks(networks));
  }

  /** The addresses left out of the totals. */
  setPortfolioTrackerSettingsWallets(addresses: string[]) {
    this.dispatch(actionSetPortfolioTrackerSettingsWallets(addresses));
  }

  setPortfolioTrackerSettingsPeriod(period: EnumPortfolioTrackerBalanceWalletInfoPeriod) {
    this.dispatch(actionSetPortfolioTrackerSettingsPeriod(period));
  }

  setPortfolioIsHideBalance(isHidden: boolean) {
    this.dispatch(actionSetIsPortfolioTrackerHideBalance(isHidden));
  }

  setPortfolioHideSmallBalance(dollars: number) {
    this.dispatch(actionSetPortfolioTrackerHideSmallBalance(dollars));
  }

  setPortfolioTrackerTransactionsSelectedWallet(wallet?: TPortfolioTrackerWallet) {
    this.dispatch(actionSetPortfolioTrackerTransactionsSelectedWallet(wallet));
  }

  setPortfolioTrackerTransactionsSelectCoin(coin?: TPortfolioTrackerTransactionCoin) {
    this.dispatch(actionSetPortfolioTrackerTransactionsSelectCoin(coin));
  }

  /** An empty list means none. */
  setPortfolioTrackerTransactionsSelectedNetworks(networks?: EnumNetworks[]) {
    this.dispatch(actionSetPortfolioTrackerTransactionsSelectedNetworks(networks));
  }

  setPortfolioTrackerSelectedTransaction(transaction: TPortfolioTrackerTransaction | null) {
    this.dispatch(actionSetPortfolioTrackerTransactionsSelectedTransaction(transaction));
  }

  resetPortfolioTrackerTransactionSettings() {
    this.setPortfolioTrackerTransactionsSelectedWallet();
    this.setPortfolioTrackerTransactionsSelectCoin();
    this.setPortfolioTrackerTransactionsSelectedNetworks();
  }

  togglePortfolioManualHiddenPrice() {
    this.dispatch(actionTogglePortfolioManualHiddenPrice());
  }

  setPortfolioManualHideSmallBalance(dollars: number) {
    this.dispatch(actionSetPortfolioManualHideSmallBalance(dollars));
  }
}
