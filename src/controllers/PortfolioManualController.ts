import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type {
  TPortfolioManual,
  TPortfolioManualChartInterval,
  TPortfolioManualTransactionBody,
} from '@/core/records';
import {
  actionReplacePortfolioManual,
  actionSetPortfolioManualCoins,
  actionSetPortfolioManualHideSmallBalance,
  actionSetPortfolioManualList,
  actionTogglePortfolioManualHiddenPrice,
} from '@/core/store';

import { Draft } from './Draft';
import { alertAndRethrow } from './failures';
import { PortfolioController } from './PortfolioController';
import { ReplyOrder } from './ReplyOrder';
import { UserDataController } from './UserDataController';

/** The portfolio that the app makes for a first transaction. */
const FIRST_PORTFOLIO = { name: 'My new Portfolio', color: DEFAULT_CHOOSE_COLORS[0] };

/** Portfolios kept by hand, and what is bought and sold in them. */
export class PortfolioManualController extends UserDataController {
  private readonly changes = new Set<{ isAlone: boolean }>();

  private readonly order = new ReplyOrder();

  private get portfolios() {
    return this.inject(PortfolioController);
  }

  get list() {
    return this.getState().portfolio.manual.list ?? [];
  }

  private get selectedId() {
    return this.getState().portfolio.selectedPortfolioId;
  }

  /** Changes work on the list as it is now: other changes may have come in while the request was under way. */
  setList(change: (list: TPortfolioManual[]) => TPortfolioManual[]) {
    this.order.outdate();
    this.dispatch(actionSetPortfolioManualList(change(this.list)));
  }

  /** To be called before the list is requested. The returned function takes the reply. */
  ask() {
    return this.order.ask((list: TPortfolioManual[]) => this.dispatch(actionSetPortfolioManualList(list)));
  }

  async getPortfolioManualAll(): Promise<TPortfolioManual[]> {
    const token = this.getToken();
    if (!token) return [];
    const take = this.ask();
    const portfolios = await this.api.getPortfolioManual(token);
    if (token !== this.getToken()) return portfolios;
    take(portfolios);
    this.portfolios.keepSelection();
    return portfolios;
  }

  createPortfolioManual(
    { name, color }: { name: string; color: string },
    draft = new Draft(),
  ): Promise<TPortfolioManual> {
    return alertAndRethrow(async () => {
      const token = this.getToken();
      const created = await draft.save({
        facts: { name, color },
        known: this.getState().portfolio.manual.list,
        // The portfolio whose reply was lost has no transactions yet.
        read: async () =>
          (await this.api.getPortfolioManual(token)).filter(({ transactions }) => !transactions.length),
        create: async () => {
          await this.portfolios.checkPortfolioLimits();
          return this.api.createPortfolioManual(token, name, color);
        },
        change: (id) => this.api.renamePortfolioManual(token, id, name, color),
      });
      if (token === this.getToken()) {
        this.setList((list) => [...list.filter(({ id }) => id !== created.id), created]);
        this.portfolios.keepSelection();
      }
      return created;
    }, this.portfolios.renew);
  }

  /** For a first transaction a portfolio is made, too. */
  async postPortfolioManualTransaction(transaction: TPortfolioManualTransactionBody, draft = new Draft()) {
    const portfolioId = transaction.portfolioId || (await this.findFirst()).id;
    const sent = { ...transaction, portfolioId };
    const { type, date, baseCurrencyKey, baseQuantity } = transaction;
    await this.change((token) =>
      draft.save({
        facts: { type, date, baseCurrencyKey, baseQuantity },
        known: this.getState().portfolio.manual.list?.flatMap(({ transactions }) => transactions),
        read: async () =>
          (await this.api.getPortfolioManual(token)).flatMap(({ transactions }) => transactions),
        create: () => this.api.postPortfolioManualTransaction(token, sent),
        change: (id) => this.api.putPortfolioManualTransaction(token, id, sent),
      }),
    );
  }

  /** The portfolio for a first transaction. It may have been made a moment ago, and only the reply was lost. */
  private findFirst() {
    return alertAndRethrow(async () => {
      const portfolios = await this.getPortfolioManualAll();
      const made = portfolios.find(({ name }) => name === FIRST_PORTFOLIO.name);
      if (!made) analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_CREATED_FIRST, ['Manual']);
      const first = made ?? (await this.createPortfolioManual(FIRST_PORTFOLIO));
      this.portfolios.setSelectedPortfolio(first.id, EnumPortfolioType.manual);
      return first;
    });
  }

  async putPortfolioManualTransaction(id: number, transaction: TPortfolioManualTransactionBody) {
    await this.change((token) => this.api.putPortfolioManualTransaction(token, id, transaction));
  }

  async deletePortfolioManualTransaction(portfolioId: number, id: number) {
    await this.change((token) => this.api.deletePortfolioManualTransaction(token, portfolioId, id));
  }

  async deletePortfolioManualAsset(portfolioId: number, coinKey: string) {
    await this.change(async (token) => {
      await this.api.deletePortfolioManualAsset(token, portfolioId, coinKey);
    });
  }

  getPortfolioManualTransaction(id: number) {
    return this.api.getPortfolioManualTransaction(this.getToken(), id);
  }

  /** `keys` are joined by commas. */
  getPortfolioManualQuoteCoins(keys: string) {
    return this.api.getCoins([{ keys }]);
  }

  getPortfolioManualChart(portfolioId: number, fromTs: number, interval: TPortfolioManualChartInterval) {
    return this.api.getPortfolioManualChart(this.getToken(), portfolioId, fromTs, interval);
  }

  getCoinPriceHistory(coinKey: string, timestamp: number) {
    return this.api.getCoinPriceHistory(coinKey, timestamp);
  }

  /** Forgets the coins of another portfolio, and loads those of the one with this id, if it is of this kind. */
  changeCoins(id: number | undefined, isOther: boolean) {
    if (isOther) this.dispatch(actionSetPortfolioManualCoins([]));
    // An empty portfolio has none, and a late reply that says so would hide those of its first purchase.
    if (this.list.some((portfolio) => portfolio.id === id && portfolio.transactions.length))
      quietly(() => this.getPortfolioManualCoins());
  }

  /** The coins of the selected portfolio. They are dropped when another one is selected by the time they come. */
  async getPortfolioManualCoins() {
    const token = this.getToken();
    const { selectedId } = this;
    if (!token || selectedId === undefined) return;
    const coins = await this.api.getPortfolioManualCoins(token, selectedId, this.getState().app.language);
    if (selectedId === this.selectedId) this.dispatchFor(token, actionSetPortfolioManualCoins(coins));
  }

  togglePortfolioManualHiddenPrice() {
    this.dispatch(actionTogglePortfolioManualHiddenPrice());
  }

  setPortfolioManualHideSmallBalance(dollars: number) {
    this.dispatch(actionSetPortfolioManualHideSmallBalance(dollars));
  }

  /**
   * Sends a change of transactions, and reports a failure. Once it is saved, nothing that follows may make it look
   * failed. The reply may lack what another change has saved meanwhile: then, and when it has no portfolio, all are
   * loaded anew.
   */
  private async change(request: (token: string | undefined) => Promise<TPortfolioManual | void>) {
    const token = this.getToken();
    const change = { isAlone: this.changes.size === 0 };
    for (const other of this.changes) other.isAlone = false;
    this.changes.add(change);
    let portfolio: TPortfolioManual | void;
    try {
      portfolio = await alertAndRethrow(async () => {
        const changed = await request(token);
        this.order.outdate();
        return changed;
      }, this.portfolios.renew);
    } finally {
      this.changes.delete(change);
    }

    const isReloaded = !(portfolio && change.isAlone) && (await this.reloadManuals());
    if (portfolio && !isReloaded) this.dispatchFor(token, actionReplacePortfolioManual(portfolio));
    await quietly(() => this.getPortfolioManualCoins());
  }

  private reloadManuals() {
    return this.getPortfolioManualAll().then(
      () => true,
      () => false,
    );
  }
}
