import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type {
  TPortfolioManual,
  TPortfolioManualChartInterval,
  TPortfolioManualTransactionBody,
} from '@/core/records';
import { actionReplacePortfolioManual } from '@/core/store';

import { alertAndRethrow } from './failures';
import { PortfolioTrackerController } from './portfolio/PortfolioTrackerController';

/**
 * The user's portfolios. Each class below this one adds a subject: how they are shown, the list of both kinds,
 * tracked wallets and, here, the portfolios kept by hand.
 */
export class PortfolioController extends PortfolioTrackerController {
  private readonly changes = new Set<{ isAlone: boolean }>();

  async getPortfolioManualAll(): Promise<TPortfolioManual[]> {
    const token = this.getToken();
    if (!token) return [];
    const takeManuals = this.askForManuals();
    const portfolios = await this.api.getPortfolioManual(token);
    if (token === this.getToken()) takeManuals(portfolios);
    return portfolios;
  }

  createPortfolioManual({ name, color }: { name: string; color: string }): Promise<TPortfolioManual> {
    return alertAndRethrow(async () => {
      await this.checkPortfolioLimits();
      const token = this.getToken();
      const created = await this.api.createPortfolioManual(token, name, color);
      if (token === this.getToken()) {
        // Selected before it is in the list: an empty portfolio has no coins to load.
        this.setSelectedPortfolio(created.id, EnumPortfolioType.manual);
        this.setManuals((list) => [...list, created]);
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

    this.outdateManuals();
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
