import { AsyncStorageKeys, EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TPortfolioManual, TPortfolioTracker } from '@/core/records';
import {
  actionSetPortfolioManualCoins,
  actionSetPortfolioManualList,
  actionSetPortfolioTrackerBalance,
  actionSetPortfolioTrackerList,
  actionSetSelectedPortfolioId,
  actionSetSelectedPortfolioType,
  selectPortfolioSelectedType,
} from '@/core/store';
import { whenCalm } from '@/platform/calm';
import { storage } from '@/platform/storage';

import { alertAndRethrow, alertOnly } from '../failures';
import { checkLimit } from '../limits';
import { PortfolioViewController } from './PortfolioViewController';

type SortSettings = {
  portfolio_sorted_settings?: { sorted_all_lists?: number[]; sorted_tracker_list?: number[] };
};

/** The user's portfolios of both kinds: which there are, in which order, and which one is selected. */
export class PortfolioListController extends PortfolioViewController {
  /** How often the manual portfolios were asked for, and the last of those replies that is out of date. */
  private askedForManuals = 0;
  private outdatedManuals = 0;

  private loadingAll?: { token?: string; end: Promise<void> };

  /** Whoever asks while the portfolios are on their way waits for the same reply. */
  getPortfolioAll(): Promise<void> {
    const token = this.getToken();
    if (this.loadingAll?.token === token && this.loadingAll) return this.loadingAll.end;

    const end = this.loadPortfolioAll(token).finally(() => {
      if (this.loadingAll?.end === end) this.loadingAll = undefined;
    });
    this.loadingAll = { token, end };
    return end;
  }

  private loadPortfolioAll(token: string | undefined) {
    return alertOnly(async () => {
      const takeManuals = this.askForManuals();
      const { tracker, manual } = await this.api.getPortfolioAll(token);
      if (token !== this.getToken()) return;
      if (Array.isArray(tracker)) this.setTrackers(() => tracker);
      takeManuals(manual);

      const portfolios = [...this.trackers, ...this.manuals];
      const remembered = await storage.getItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID);
      const selected = portfolios.find(({ id }) => remembered && id === Number(remembered)) ?? portfolios[0];
      // Only the id: what the screens show of the selected portfolio stays as it is.
      if (selected) this.dispatchFor(token, actionSetSelectedPortfolioId(selected.id));
      this.preloadCoins();
    });
  }

  /** So that a portfolio that is opened later has its rows at once. */
  private async preloadCoins() {
    await whenCalm();
    const { manual } = this.getState().portfolio;
    if (!manual.coins && this.manuals.some(({ id }) => id === this.selectedId))
      await quietly(() => this.getPortfolioManualCoins());
  }

  /** Selects a portfolio, or none, and forgets what was shown of the last one. */
  setSelectedPortfolio(id?: number, type?: EnumPortfolioType) {
    this.dispatch(actionSetSelectedPortfolioType(type));
    this.dispatch(actionSetSelectedPortfolioId(id));
    this.dispatch(actionSetPortfolioTrackerBalance());
    this.resetPortfolioTrackerTransactionSettings();
    this.dispatch(actionSetPortfolioManualCoins([]));
    if (this.manuals.some((portfolio) => portfolio.id === id)) quietly(() => this.getPortfolioManualCoins());
    quietly(() =>
      id === undefined
        ? storage.removeItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID)
        : storage.setItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID, JSON.stringify(id)),
    );
  }

  /** The coins of the selected portfolio. They are dropped when another one is selected by the time they come. */
  async getPortfolioManualCoins() {
    const token = this.getToken();
    const { selectedId } = this;
    if (!token || selectedId === undefined) return;
    const coins = await this.api.getPortfolioManualCoins(token, selectedId, this.getState().app.language);
    if (selectedId === this.selectedId) this.dispatchFor(token, actionSetPortfolioManualCoins(coins));
  }

  async createUserPortfolio({ portfolioName, color }: { portfolioName: string; color: string }) {
    const token = this.getToken();
    if (!token) return;
    await alertAndRethrow(async () => {
      await this.checkPortfolioLimits();
      await this.createTracker(token, portfolioName, color);
    });
  }

  /** Ids of the two kinds may coincide, so a caller that knows the kind says so; else the first match is meant. */
  async renameUserPortfolio(
    { portfolioId, name, color }: { portfolioId: number; name: string; color: string },
    type?: EnumPortfolioType,
  ) {
    const token = this.getToken();
    if (!token) return;
    this.setBalanceLoading(true);
    try {
      await alertAndRethrow(async () => {
        const kind = type ?? this.kindOf(portfolioId);
        if (kind === EnumPortfolioType.tracker) {
          const renamed = await this.api.renamePortfolioTracker(token, portfolioId, name, color);
          if (token === this.getToken()) this.replaceTracker(portfolioId, renamed);
        } else if (kind === EnumPortfolioType.manual) {
          const renamed = await this.api.renamePortfolioManual(token, portfolioId, name, color);
          if (token !== this.getToken()) return;
          this.setManuals((list) =>
            list.map((portfolio) =>
              portfolio.id === portfolioId ? { ...portfolio, ...renamed } : portfolio,
            ),
          );
        }
      });
    } finally {
      this.setBalanceLoading(false);
    }
  }

  /** As for renaming, the kind decides between two portfolios of the same id. */
  async deleteUserPortfolio(portfolioId: number, type?: EnumPortfolioType) {
    const token = this.getToken();
    if (!token) return;
    await alertAndRethrow(async () => {
      const kind = type ?? this.kindOf(portfolioId);
      if (kind === undefined) return;
      const isOther = ({ id }: { id: number }) => id !== portfolioId;
      if (kind === EnumPortfolioType.tracker) {
        await this.api.deletePortfolioTracker(token, portfolioId);
        if (token !== this.getToken()) return;
        this.setTrackers((list) => list.filter(isOther));
      } else {
        await this.api.deletePortfolioManual(token, portfolioId);
        if (token !== this.getToken()) return;
        this.setManuals((list) => list.filter(isOther));
      }
      if (selectPortfolioSelectedType(this.getState()) === undefined) this.selectFirst();
    });
  }

  private selectFirst() {
    const [tracker] = this.trackers;
    if (tracker) this.setSelectedPortfolio(tracker.id, EnumPortfolioType.tracker);
    else this.setSelectedPortfolio(this.manuals[0]?.id);
  }

  async checkPortfolioLimits() {
    checkLimit(this.trackers.length + this.manuals.length, this.getState().app.subscriptionLimits?.portfolio);
  }

  /** The first wallet of a portfolio is never refused. */
  async checkPortfolioWalletsLimits(portfolioId: number) {
    const count = this.trackers.find(({ id }) => id === portfolioId)?.wallets.length;
    if (count) checkLimit(count, this.getState().app.subscriptionLimits?.portfolioWallets);
  }

  /** The ids in the user's order; none while that list has not been ordered. */
  async getPortfolioSortSettings(isTrackerList: boolean): Promise<number[]> {
    const stored = readSortSettings(await storage.getItem(AsyncStorageKeys.PORTFOLIO_SORTED_SETTINGS));
    const ids =
      stored.portfolio_sorted_settings?.[isTrackerList ? 'sorted_tracker_list' : 'sorted_all_lists'];
    return Array.isArray(ids) ? ids : [];
  }

  /** Keeps the user's order of one of the two lists; the other's stays as it was. */
  async savePortfolioSortSettings(isTrackerList: boolean, ids: number[]) {
    await alertAndRethrow(async () => {
      const stored = readSortSettings(await storage.getItem(AsyncStorageKeys.PORTFOLIO_SORTED_SETTINGS));
      const settings: SortSettings = {
        ...stored,
        portfolio_sorted_settings: {
          ...stored.portfolio_sorted_settings,
          [isTrackerList ? 'sorted_tracker_list' : 'sorted_all_lists']: ids,
        },
      };
      await storage.setItem(AsyncStorageKeys.PORTFOLIO_SORTED_SETTINGS, JSON.stringify(settings));
    });
  }

  protected get trackers() {
    return this.getState().portfolio.tracker.list ?? [];
  }

  protected get manuals() {
    return this.getState().portfolio.manual.list ?? [];
  }

  protected get selectedId() {
    return this.getState().portfolio.selectedPortfolioId;
  }

  /** Changes work on the list as it is now: other changes may have come in while the request was under way. */
  protected setTrackers(change: (list: TPortfolioTracker[]) => TPortfolioTracker[]) {
    this.dispatch(actionSetPortfolioTrackerList(change(this.trackers)));
  }

  protected setManuals(change: (list: TPortfolioManual[]) => TPortfolioManual[]) {
    this.outdateManuals();
    this.dispatch(actionSetPortfolioManualList(change(this.manuals)));
  }

  /** Replies that are still on their way don't know what has been saved now. */
  protected outdateManuals() {
    this.outdatedManuals = this.askedForManuals;
  }

  /** To be called before the list is asked for. What it gives takes the reply, unless that is out of date. */
  protected askForManuals() {
    this.askedForManuals += 1;
    const question = this.askedForManuals;
    return (list: TPortfolioManual[] | undefined) => {
      if (!Array.isArray(list) || question <= this.outdatedManuals) return;
      this.outdatedManuals = question;
      this.dispatch(actionSetPortfolioManualList(list));
    };
  }

  protected replaceTracker(id: number, changed: TPortfolioTracker) {
    this.setTrackers((list) =>
      list.map((portfolio) => (portfolio.id === id ? { ...portfolio, ...changed } : portfolio)),
    );
  }

  /** New tracker portfolios come first. */
  protected async createTracker(token: string, name: string, color: string) {
    const created = await this.api.createPortfolio(token, name, color);
    if (token === this.getToken()) {
      this.setTrackers((list) => [created, ...list]);
      this.setSelectedPortfolio(created.id, EnumPortfolioType.tracker);
    }
    return created;
  }

  private kindOf(portfolioId: number): EnumPortfolioType | undefined {
    if (this.trackers.some(({ id }) => id === portfolioId)) return EnumPortfolioType.tracker;
    return this.manuals.some(({ id }) => id === portfolioId) ? EnumPortfolioType.manual : undefined;
  }
}

/** A text that can't be read counts as nothing stored, else it would block every later order. */
function readSortSettings(text: string | null): SortSettings {
  try {
    const settings: unknown = JSON.parse(text ?? '{}');
    return typeof settings === 'object' && settings !== null ? settings : {};
  } catch {
    return {};
  }
}
