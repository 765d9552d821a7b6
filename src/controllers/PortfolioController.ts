import { AsyncStorageKeys, EnumPortfolioType } from '@/core/enums';
import { quietly } from '@/core/quietly';
import {
  actionSetPortfolioTrackerBalance,
  actionSetSelectedPortfolioId,
  actionSetSelectedPortfolioType,
  selectPortfolioSelectedType,
} from '@/core/store';
import { whenCalm } from '@/platform/calm';
import { storage } from '@/platform/storage';

import { Draft } from './Draft';
import { alertAndRethrow, alertOnly } from './failures';
import { checkLimit } from './limits';
import { PortfolioManualController } from './PortfolioManualController';
import { PortfolioTrackerController } from './PortfolioTrackerController';
import { UserDataController } from './UserDataController';

type SortSettings = {
  portfolio_sorted_settings?: { sorted_all_lists?: number[]; sorted_tracker_list?: number[] };
};

/** The user's portfolios of both kinds: which there are, in which order, and which one is selected. */
export class PortfolioController extends UserDataController {
  private loadingAll?: { token?: string; end: Promise<void> };

  private get trackers() {
    return this.inject(PortfolioTrackerController);
  }

  private get manuals() {
    return this.inject(PortfolioManualController);
  }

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
      await this.readAll(token);
      if (token !== this.getToken()) return;

      const portfolios = this.all;
      const remembered = await storage.getItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID).catch(() => null);
      if (token !== this.getToken()) return;
      const selected = portfolios.find(({ id }) => remembered && id === Number(remembered)) ?? portfolios[0];
      // Only the id: what the screens show of the selected portfolio stays as it is.
      if (selected) this.dispatch(actionSetSelectedPortfolioId(selected.id));
      // It may be of the other kind: then what was shown is gone.
      this.keepSelection();
      this.preloadCoins();
    });
  }

  /** Loads all portfolios anew, after a change that may or may not have been saved. */
  readonly renew = async () => {
    const token = this.getToken();
    await this.readAll(token);
    if (token !== this.getToken()) return;
    this.keepSelection();
    // A portfolio shows its rows once their coins are loaded, and the change may have brought a new coin.
    if (selectPortfolioSelectedType(this.getState()) === EnumPortfolioType.manual)
      await this.manuals.getPortfolioManualCoins();
  };

  private async readAll(token: string | undefined) {
    const takeTrackers = this.trackers.ask();
    const takeManuals = this.manuals.ask();
    const { tracker, manual } = await this.api.getPortfolioAll(token);
    if (token !== this.getToken()) return;
    takeTrackers(tracker);
    takeManuals(manual);
  }

  /** So that a portfolio that is opened later has its rows at once. */
  private async preloadCoins() {
    await whenCalm();
    const { manual, selectedPortfolioId } = this.getState().portfolio;
    if (!manual.coins && this.manuals.list.some(({ id }) => id === selectedPortfolioId))
      await quietly(() => this.manuals.getPortfolioManualCoins());
  }

  /** Selects a portfolio, or none, and forgets what was shown of the last one. */
  setSelectedPortfolio(id?: number, type?: EnumPortfolioType) {
    const isOther = id !== this.getState().portfolio.selectedPortfolioId;
    this.dispatch(actionSetSelectedPortfolioType(type));
    this.dispatch(actionSetSelectedPortfolioId(id));
    this.dispatch(actionSetPortfolioTrackerBalance());
    this.trackers.resetPortfolioTrackerTransactionSettings();
    this.manuals.changeCoins(id, isOther);
    quietly(() =>
      id === undefined
        ? storage.removeItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID)
        : storage.setItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID, JSON.stringify(id)),
    );
  }

  async createUserPortfolio(
    { portfolioName: name, color }: { portfolioName: string; color: string },
    draft = new Draft(),
  ) {
    const token = this.getToken();
    if (!token) return undefined;
    return alertAndRethrow(async () => {
      const created = await draft.save({
        facts: { name, color },
        known: this.getState().portfolio.tracker.list,
        // The portfolio whose reply was lost has no wallets yet.
        read: async () =>
          (await this.api.getPortfolioAll(token)).tracker?.filter(({ wallets }) => !wallets.length) ?? [],
        create: async () => {
          await this.checkPortfolioLimits();
          return this.api.createPortfolio(token, name, color);
        },
        change: (id) => this.api.renamePortfolioTracker(token, id, name, color),
      });
      this.trackers.add(token, created);
      return created;
    }, this.renew);
  }

  /** Ids of the two kinds may coincide, so a caller that knows the kind says so; else the first match is meant. */
  async renameUserPortfolio(
    { portfolioId, name, color }: { portfolioId: number; name: string; color: string },
    type?: EnumPortfolioType,
  ) {
    const token = this.getToken();
    if (!token) return;
    this.trackers.setBalanceLoading(true);
    try {
      await alertAndRethrow(async () => {
        const kind = type ?? this.kindOf(portfolioId);
        if (kind === EnumPortfolioType.tracker) {
          const renamed = await this.api.renamePortfolioTracker(token, portfolioId, name, color);
          if (token === this.getToken()) this.trackers.replace(portfolioId, renamed);
        } else if (kind === EnumPortfolioType.manual) {
          const renamed = await this.api.renamePortfolioManual(token, portfolioId, name, color);
          if (token !== this.getToken()) return;
          this.manuals.setList((list) =>
            list.map((portfolio) =>
              portfolio.id === portfolioId ? { ...portfolio, ...renamed } : portfolio,
            ),
          );
        }
      }, this.renew);
    } finally {
      this.trackers.setBalanceLoading(false);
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
        this.trackers.setList((list) => list.filter(isOther));
      } else {
        await this.api.deletePortfolioManual(token, portfolioId);
        if (token !== this.getToken()) return;
        this.manuals.setList((list) => list.filter(isOther));
      }
      this.keepSelection();
    }, this.renew);
  }

  /** Selects the first portfolio once the selected one is gone. It may have been deleted on another device. */
  keepSelection() {
    if (selectPortfolioSelectedType(this.getState()) !== undefined) return;
    const [tracker] = this.trackers.list;
    if (tracker) this.setSelectedPortfolio(tracker.id, EnumPortfolioType.tracker);
    else this.setSelectedPortfolio(this.manuals.list[0]?.id);
  }

  async checkPortfolioLimits() {
    const quota = this.getState().app.subscriptionLimits?.portfolio;
    // Another phone may have made room meanwhile.
    if (quota && this.all.length >= quota) await this.renew();
    checkLimit(this.all.length, quota);
  }

  /** The first wallet of a portfolio is never refused. */
  async checkPortfolioWalletsLimits(portfolioId: number) {
    const count = this.trackers.list.find(({ id }) => id === portfolioId)?.wallets.length;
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

  private get all() {
    return [...this.trackers.list, ...this.manuals.list];
  }

  private kindOf(portfolioId: number): EnumPortfolioType | undefined {
    if (this.trackers.list.some(({ id }) => id === portfolioId)) return EnumPortfolioType.tracker;
    return this.manuals.list.some(({ id }) => id === portfolioId) ? EnumPortfolioType.manual : undefined;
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
