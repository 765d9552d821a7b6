import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import {
  EnumNetworks,
  EnumPortfolioType,
  type EnumPortfolioTrackerBalanceWalletInfoPeriod,
} from '@/core/enums';
import { quietly } from '@/core/quietly';
import type {
  TPortfolioTracker,
  TPortfolioTrackerBalance,
  TPortfolioTrackerTransaction,
  TPortfolioTrackerTransactionCoin,
  TPortfolioTrackerTransactionsData,
  TPortfolioTrackerWallet,
  TPortfolioTrackerWalletBalance,
} from '@/core/records';
import {
  actionSetIsPortfolioTrackerHideBalance,
  actionSetPortfolioTrackerBalanceLoading,
  actionSetPortfolioTrackerHideSmallBalance,
  actionSetPortfolioTrackerList,
  actionSetPortfolioTrackerSettingsNetworks,
  actionSetPortfolioTrackerSettingsPeriod,
  actionSetPortfolioTrackerSettingsWallets,
  actionSetPortfolioTrackerTransactionsSelectCoin,
  actionSetPortfolioTrackerTransactionsSelectedNetworks,
  actionSetPortfolioTrackerTransactionsSelectedTransaction,
  actionSetPortfolioTrackerTransactionsSelectedWallet,
  selectTrackerPortfolio,
} from '@/core/store';
import { isAndroid } from '@/platform/device';

import { isInDoubt } from './doubt';
import { alertAndRethrow } from './failures';
import { getUserNetworks } from './getUserNetworks';
import { PortfolioController } from './PortfolioController';
import { ReplyOrder } from './ReplyOrder';
import { UserDataController } from './UserDataController';

/** The networks whose transactions can be listed. */
export const transactionsSupportedNetworks: readonly EnumNetworks[] = [
  EnumNetworks.BTC,
  EnumNetworks.ETH,
  EnumNetworks.TRON,
  EnumNetworks.AVA,
  EnumNetworks.BSC,
  EnumNetworks.FTM,
  EnumNetworks.MATIC,
  EnumNetworks.SOL,
  EnumNetworks.TON,
  EnumNetworks.APTOS,
  EnumNetworks.ARBITRUM,
  EnumNetworks.OPTIMISM,
  EnumNetworks.BASE,
  EnumNetworks.ZKSYNC,
  EnumNetworks.LINEA,
  EnumNetworks.SCROLL,
  EnumNetworks.BLAST,
  EnumNetworks.MOONBEAM,
];

/** `index` counts the requests that ended before this one. */
type BalanceHandlers = {
  onSuccess: (part: {
    balance: TPortfolioTrackerBalance;
    network: EnumNetworks;
    index: number;
    networksCount: number;
  }) => void;
  onFail: (failure: { network: EnumNetworks; index: number }) => void;
  onFinally: (isLast: boolean) => void;
};

const logFetch = (networksCount: number, kind: 'single' | 'all' | 'failed') =>
  analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TRACKER_FETCH_BALANCE, [networksCount, kind]);

/**
 * Portfolios of tracked wallets: their balances, wallets and transactions, and how these are shown. An absent choice of
 * networks means all of them.
 */
export class PortfolioTrackerController extends UserDataController {
  private readonly order = new ReplyOrder();

  /** The last wallet that got no answer: it may have been added all the same. Its `form` may take it back. */
  private unansweredWallet?: { address: string; portfolioId: number; form?: string };

  private get portfolios() {
    return this.inject(PortfolioController);
  }

  get list() {
    return this.getState().portfolio.tracker.list ?? [];
  }

  /** Changes work on the list as it is now: other changes may have come in while the request was under way. */
  setList(change: (list: TPortfolioTracker[]) => TPortfolioTracker[]) {
    this.order.outdate();
    this.dispatch(actionSetPortfolioTrackerList(change(this.list)));
  }

  /** To be called before the list is requested. The returned function takes the reply. */
  ask() {
    return this.order.ask((list: TPortfolioTracker[]) => this.dispatch(actionSetPortfolioTrackerList(list)));
  }

  replace(id: number, changed: TPortfolioTracker) {
    this.setList((list) =>
      list.map((portfolio) => (portfolio.id === id ? { ...portfolio, ...changed } : portfolio)),
    );
  }

  /** A new one comes first. Somebody may be busy with another one by now, so that stays selected. */
  add(token: string, created: TPortfolioTracker) {
    if (token !== this.getToken()) return;
    this.setList((list) => [created, ...list.filter(({ id }) => id !== created.id)]);
    this.portfolios.keepSelection();
  }

  /** Asks network by network and hands over each answer as it comes. Doesn't wait for the answers. */
  async getPortfolioBalance({ onSuccess, onFail, onFinally }: BalanceHandlers) {
    const { token, portfolio } = this.selectedTracker;
    if (!token || !portfolio) return;
    const networks = getUserNetworks(portfolio.wallets);
    let finished = 0;

    const ask = async (network: EnumNetworks) => {
      logFetch(1, 'single');
      try {
        const balance = await this.api.getPortfolioBalanceByPortfolioId({
          token,
          portfolioId: portfolio.id,
          networks: [network],
        });
        onSuccess({ balance, network, index: finished, networksCount: networks.length });
      } catch {
        onFail({ network, index: finished });
      } finally {
        finished++;
        onFinally(finished === networks.length);
      }
    };

    const waiting = [...networks];
    const askInTurn = async () => {
      for (let next = waiting.shift(); next; next = waiting.shift()) await ask(next);
    };
    // Android sends five requests at a time, whatever they are for. One place stays free for other pages.
    const places = isAndroid ? 4 : networks.length;
    for (let place = 0; place < places; place++) askInTurn();
  }

  /** Asks for everything at once, to refresh a balance that is already shown. */
  async getPortfolioBalanceAllWallets(): Promise<TPortfolioTrackerBalance | undefined> {
    const { token, portfolio } = this.selectedTracker;
    if (!token || !portfolio) return undefined;
    const networks = getUserNetworks(portfolio.wallets);
    logFetch(networks.length, 'all');
    return this.api.getPortfolioBalanceByPortfolioId({ token, portfolioId: portfolio.id, networks });
  }

  /** Asks again for the networks that failed, by wallet address. */
  async getPortfolioBalanceFailedRequests(
    failed: Record<string, EnumNetworks[]>,
  ): Promise<TPortfolioTrackerWalletBalance[] | undefined> {
    const token = this.getToken();
    const wallets = Object.entries(failed);
    if (!token || wallets.length === 0) return undefined;
    return Promise.all(
      wallets.map(([wallet, networks]) => {
        logFetch(networks.length, 'failed');
        return this.api.getPortfolioBalanceByWallet({ token, wallet, networks });
      }),
    );
  }

  /**
   * Adds a wallet once, though its reply was lost. When a form then sends another address, that is a correction: the
   * first wallet goes, unless the portfolio had it before.
   */
  async addPortfolioWallet(address: string, portfolioId: number, form?: string) {
    const token = this.getToken();
    if (!token) return;
    await alertAndRethrow(async () => {
      const last = this.unansweredWallet;
      const isRepeated = last?.address === address && last.portfolioId === portfolioId;
      if (form || isRepeated) {
        // Another phone may have added wallets that aren't known here.
        await this.portfolios.renew();
        const added = last && this.findWallet(last.address, last.portfolioId);
        if (added && !isRepeated && last.form === form)
          await this.deletePortfolioWallet(added.id, last.portfolioId);
        this.unansweredWallet = undefined;
        if (added && isRepeated) return;
      }
      const isNew = !this.findWallet(address, portfolioId);
      await this.portfolios.checkPortfolioWalletsLimits(portfolioId);
      const changed = await this.api.addPortfolioWallet(token, address, portfolioId).catch((error) => {
        if (isInDoubt(error))
          this.unansweredWallet = { address, portfolioId, form: isNew ? form : undefined };
        throw error;
      });
      if (token === this.getToken()) this.replace(portfolioId, changed);
    }, this.portfolios.renew);
  }

  /** For the first wallet of a user who has no tracker portfolio selected. */
  async createPortfolioAndAddWallet(address: string, form?: string) {
    const token = this.getToken();
    if (!token) return;
    await alertAndRethrow(async () => {
      const name = 'Default Portfolio';
      const { tracker = [] } = await this.api.getPortfolioAll(token);
      // It may have been made a moment ago, and only the reply was lost.
      const portfolio =
        tracker.find((made) => made.name === name) ??
        (await this.api.createPortfolio(token, name, DEFAULT_CHOOSE_COLORS[0]));
      this.add(token, portfolio);
      this.portfolios.setSelectedPortfolio(portfolio.id, EnumPortfolioType.tracker);
      await this.addPortfolioWallet(address, portfolio.id, form);
      analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_CREATED_FIRST, ['Tracker']);
    }, this.portfolios.renew);
  }

  async deletePortfolioWallet(walletId: number, portfolioId: number) {
    const token = this.getToken();
    if (!token) return;
    await alertAndRethrow(async () => {
      const shown = this.selectedTracker.portfolio?.wallets.find(({ id }) => id === walletId);
      await this.api.deletePortfolioWallet(token, walletId, portfolioId);
      if (token !== this.getToken()) return;
      this.setList((list) =>
        list.map((portfolio) =>
          portfolio.id === portfolioId
            ? { ...portfolio, wallets: portfolio.wallets.filter(({ id }) => id !== walletId) }
            : portfolio,
        ),
      );
      const { selectedWallet } = this.transactionFilters;
      if (!shown || shown.address === selectedWallet?.address) {
        this.setPortfolioTrackerTransactionsSelectedWallet();
      }
    }, this.portfolios.renew);
  }

  /** The person hears of a portfolio that refuses, and the others lose the wallet all the same. */
  async deleteWalletFrom(portfolioIds: readonly number[], walletId: number) {
    const token = this.getToken();
    for (const id of portfolioIds) {
      if (token !== this.getToken()) return;
      await quietly(() => this.deletePortfolioWallet(walletId, id));
    }
  }

  /** The transactions start with the first wallet of the portfolio. */
  portfolioTrackerTransactionFindInitWallet() {
    const wallet = this.selectedTracker.portfolio?.wallets[0];
    if (wallet && !this.transactionFilters.selectedWallet) {
      this.setPortfolioTrackerTransactionsSelectedWallet(wallet);
    }
  }

  /** The chosen wallet's transactions on the chosen networks; undefined when no wallet or no network is chosen. */
  getPortfolioTrackerTransactions(): Promise<{ data: TPortfolioTrackerTransactionsData } | undefined> {
    return alertAndRethrow(async () => {
      const { selectedWallet, selectedNetworks = Object.values(EnumNetworks) } = this.transactionFilters;
      const token = this.getToken();
      if (!selectedWallet || !selectedNetworks.length) return undefined;
      return {
        data: await this.api.getPortfolioTransactions(token, selectedWallet.address, selectedNetworks),
      };
    });
  }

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

  private findWallet(address: string, portfolioId: number) {
    const wallets = this.list.find(({ id }) => id === portfolioId)?.wallets;
    return wallets?.find((wallet) => wallet.address.toLowerCase() === address.toLowerCase());
  }

  private get transactionFilters() {
    return this.getState().portfolio.tracker.transactions;
  }

  private get selectedTracker() {
    return { token: this.getToken(), portfolio: selectTrackerPortfolio(this.getState()) };
  }
}
