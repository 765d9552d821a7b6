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

import { alertAndRethrow } from './failures';
import { PortfolioController } from './PortfolioController';
import { UserDataController } from './UserDataController';

/** Portfolios kept by hand, and what is bought and sold in them. */
export class PortfolioManualController extends UserDataController {
  private readonly changes = new Set<{ isAlone: boolean }>();

  /** How often the portfolios were asked for, and the last of those replies that is out of date. */
  private asked = 0;
  private outdated = 0;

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
    this.outdate();
    this.dispatch(actionSetPortfolioManualList(change(this.list)));
  }

  /** Replies that are still on their way don't know what has been saved now. */
  private outdate() {
    this.outdated = this.asked;
  }

  /** To be called before the list is asked for. What it gives takes the reply, unless that is out of date. */
  ask() {
    this.asked += 1;
    const question = this.asked;
    return (list: TPortfolioManual[] | undefined) => {
      if (!Array.isArray(list) || question <= this.outdated) return;
      this.outdated = question;
      this.dispatch(actionSetPortfolioManualList(list));
    };
  }

  async getPortfolioManualAll(): Promise<TPortfolioManual[]> {
    const token = this.getToken();
    if (!token) return [];
    const take = this.ask();
    const portfolios = await this.api.getPortfolioManual(token);
    if (token === this.getToken()) take(portfolios);
    return portfolios;
  }

  createPortfolioManual({ name, color }: { name: string; color: string }): Promise<TPortfolioManual> {
    return alertAndRethrow(async () => {
      await this.portfolios.checkPortfolioLimits();
      const token = this.getToken();
      const created = await this.api.createPortfolioManual(token, name, color);
      if (token === this.getToken()) {
        // Selected before it is in the list: an empty portfolio has no coins to load.
        this.portfolios.setSelectedPortfolio(created.id, EnumPortfolioType.manual);
        this.setList((list) => [...list, created]);
      }
      return created;
    });
  }

  /** A first transaction makes its portfolio along the way. */
  async postPortfolioManualTransaction(transaction: TPortfolioManualTransactionBody) {
    await alertAndRethrow(async () => {
      if (transaction.portfolioId) {
        await this.change((token) => this.api.postPortfolioManualTransaction(token, transaction));
        return;
      }
      analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_CREATED_FIRST, ['Manual']);
      const { id } = await this.createPortfolioManual({
        name: 'My new Portfolio',
        color: DEFAULT_CHOOSE_COLORS[0],
      });
      await this.change((token) =>
        this.api.postPortfolioManualTransaction(token, { ...transaction, portfolioId: id }),
      );
    });
  }

  async putPortfolioManualTransaction(id: number, transaction: TPortfolioManualTransactionBody) {
    await alertAndRethrow(() =>
      this.change((token) => this.api.putPortfolioManualTransaction(token, id, transaction)),
    );
  }

  async deletePortfolioManualTransaction(id: number) {
    await alertAndRethrow(() =>
      this.change((token) => this.api.deletePortfolioManualTransaction(token, this.requireSelectedId(), id)),
    );
  }

  async deletePortfolioManualAsset(coinKey: string) {
    await alertAndRethrow(() =>
      this.change(async (token) => {
        await this.api.deletePortfolioManualAsset(token, this.requireSelectedId(), coinKey);
      }),
    );
  }

  getPortfolioManualTransaction(id: number) {
    return this.api.getPortfolioManualTransaction(this.getToken(), id);
  }

  /** `keys` are joined by commas. */
  getPortfolioManualQuoteCoins(keys: string) {
    return this.api.getCoins([{ keys }]);
  }

  async getPortfolioManualChart(fromTs: number, interval: TPortfolioManualChartInterval) {
    return this.api.getPortfolioManualChart(this.getToken(), this.requireSelectedId(), fromTs, interval);
  }

  getCoinPriceHistory(coinKey: string, timestamp: number) {
    return this.api.getCoinPriceHistory(coinKey, timestamp);
  }

  /** Forgets the coins of another portfolio, and loads those of the one with this id, if it is of this kind. */
  changeCoins(id: number | undefined, isOther: boolean) {
    if (isOther) this.dispatch(actionSetPortfolioManualCoins([]));
    if (this.list.some((portfolio) => portfolio.id === id)) quietly(() => this.getPortfolioManualCoins());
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

  private requireSelectedId() {
    if (this.selectedId === undefined) throw new Error('No portfolio is selected');
    return this.selectedId;
  }

  /**
   * Sends a change of transactions. Once it is saved nothing that follows may make it look failed. The portfolio that
   * comes back may lack what another change has saved meanwhile: then, and when none comes, all are loaded anew.
   */
  private async change(request: (token: string | undefined) => Promise<TPortfolioManual | void>) {
    const token = this.getToken();
    const change = { isAlone: this.changes.size === 0 };
    for (const other of this.changes) other.isAlone = false;
    this.changes.add(change);
    let portfolio: TPortfolioManual | void;
    try {
      portfolio = await request(token);
    } finally {
      this.changes.delete(change);
    }

    this.outdate();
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
