import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DEFAULT_CHOOSE_COLORS } from '@/core/constants';
import { AsyncStorageKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TSentWatchList, TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import {
  actionSetSelectedWatchListCoins,
  actionSetSelectedWatchListCoinsFailed,
  actionSetSelectedWatchListCoinsLoading,
  actionSetSelectedWatchListID,
  actionSetWatchListData,
} from '@/core/store';
import { storage } from '@/platform/storage';

import { Draft } from './Draft';
import { alertAndRethrow } from './failures';
import { ReplyOrder } from './ReplyOrder';
import { UserDataController } from './UserDataController';

type ListFields = { name: string; color: string };

const addEvents: Partial<Record<string, EnumAnalyticsEventType>> = {
  [RouteNames.COIN_DETAIL__MAIN]: EnumAnalyticsEventType.WATCHLIST_ADD_COIN_FROM_COIN_DETAIL_SCREEN_SUCCESS,
  [RouteNames.WATCHLIST_COINS__ADD_COINS]:
    EnumAnalyticsEventType.WATCHLIST_ADD_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_SUCCESS,
};

const removeEvents: Partial<Record<string, EnumAnalyticsEventType>> = {
  [RouteNames.COIN_DETAIL__MAIN]:
    EnumAnalyticsEventType.WATCHLIST_REMOVE_COIN_FROM_COIN_DETAIL_SCREEN_SUCCESS,
  [RouteNames.WATCHLIST_COINS__ADD_COINS]:
    EnumAnalyticsEventType.WATCHLIST_REMOVE_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_SUCCESS,
  [RouteNames.WATCHLIST_COINS__MAIN]:
    EnumAnalyticsEventType.WATCHLIST_REMOVE_COINS_BY_SWIPE_FROM_WATCHLIST_COINS,
};

/** The list that the app makes for a user who has none of that name. */
export const DEFAULT_WATCHLIST = { name: 'Default', color: DEFAULT_CHOOSE_COLORS[0] };

/** The user's watchlists. `route` is the screen that asks; it only decides what analytics hear of it. */
export class WatchListController extends UserDataController {
  private readonly order = new ReplyOrder();

  /** To be called before the lists are requested. The returned function takes them, unless they are out of date. */
  ask(token = this.getToken()) {
    return this.order.ask((lists: TSentWatchList[]) =>
      this.dispatchFor(token, actionSetWatchListData(lists.map((list) => ({ coins: [], ...list })))),
    );
  }

  /** Takes the lists that came with the user's record. */
  async setWatchListsData(lists: TSentWatchList[] | undefined, take = this.ask()) {
    if (!Array.isArray(lists)) return;
    take(lists);
    const id = this.selected ? undefined : await this.findListToSelect();
    if (id === undefined) return;
    this.dispatch(actionSetSelectedWatchListID(id));
    // The screen has asked before, in vain.
    if (this.getState().watchList.selectedWatchListCoinsIsFailed) this.getWatchListsCoins();
  }

  async getWatchLists() {
    await alertAndRethrow(() => this.loadWatchLists());
  }

  /** For whoever has to know at once which lists there are. */
  async findWatchLists(): Promise<readonly TWatchList[]> {
    await alertAndRethrow(() => this.readWatchLists());
    return this.lists;
  }

  private readonly renew = () => this.loadWatchLists();

  /** For whoever comes back: prices have moved, and another phone may have changed the lists. */
  async renewWatchLists() {
    await Promise.all([this.getWatchListsCoins(), quietly(() => this.readWatchLists())]);
    if (!this.selected) await this.selectAnother();
  }

  private async loadWatchLists() {
    try {
      await this.readWatchLists();
    } catch (error) {
      // The lists may have come with the user's record, or come with it later, and the screen waits for the coins of one.
      if (!this.selected) this.dispatch(actionSetSelectedWatchListCoinsFailed());
      else if (this.getState().watchList.selectedWatchListCoinsIsLoading) this.getWatchListsCoins();
      throw error;
    }
    if (this.selected) await this.getWatchListsCoins();
    else await this.selectAnother();
  }

  private async readWatchLists() {
    const token = this.getToken();
    if (!token) return;
    const take = this.ask(token);
    take(await this.api.getWatchLists(token));
  }

  private async selectAnother() {
    const id = await this.findListToSelect();
    if (id !== undefined) this.setSelectedWatchList(id);
  }

  /**
   * Loads the coins of the selected list; those that are known stay until then. They are dropped when another list is
   * selected by the time they come.
   */
  async getWatchListsCoins() {
    const token = this.getToken();
    const { selectedId } = this;
    const isWanted = () => selectedId === this.selectedId && token === this.getToken();
    if (!token || selectedId === undefined) {
      this.dispatch(actionSetSelectedWatchListCoinsLoading(false));
      return;
    }
    this.dispatch(actionSetSelectedWatchListCoinsLoading(true));
    try {
      const coins = await this.api.getWatchListsCoins(token, selectedId);
      if (isWanted()) this.dispatch(actionSetSelectedWatchListCoins(coins));
    } catch {
      if (isWanted()) this.dispatch(actionSetSelectedWatchListCoinsFailed());
    }
  }

  async setSelectedWatchList(id: number | undefined) {
    this.dispatch(actionSetSelectedWatchListID(id));
    if (id === undefined) return;
    await this.getWatchListsCoins();
    if (id !== this.selectedId) return;
    await quietly(() => storage.setItem(AsyncStorageKeys.WatchListSelectedId, JSON.stringify(id)));
  }

  /** The new list comes last and is selected. Gives nothing when nobody is signed in. */
  createWatchList(
    { name, color, isForConsolidatedVesting }: ListFields & { isForConsolidatedVesting?: boolean },
    draft = new Draft(),
  ): Promise<TWatchList | undefined> {
    return alertAndRethrow(async () => {
      const token = this.getToken();
      if (!token) return undefined;
      const isFirst = this.lists.length === 0;
      const saved = await draft.save<TSentWatchList>({
        facts: { name, color },
        known: this.getState().watchList.isFirstLoaded ? this.lists : undefined,
        // The list whose reply was lost has no coins yet.
        read: async () => (await this.api.getWatchLists(token)).filter(({ coins }) => !coins?.length),
        create: () => this.api.createWatchListCoins(token, name, color, isForConsolidatedVesting),
        change: (id) => this.api.renameWatchListCoins(token, { id, name, color }),
      });
      const created = { ...saved, coins: [] };
      analyticsLogEvent(
        isFirst
          ? EnumAnalyticsEventType.WATCHLIST_CREATE_FIRST_SUCCESS
          : EnumAnalyticsEventType.WATCHLIST_CREATE_SUCCESS,
      );
      if (token !== this.getToken()) return created;
      this.setLists([...this.lists.filter(({ id }) => id !== created.id), created]);
      await this.setSelectedWatchList(created.id);
      return created;
    }, this.renew);
  }

  async renameWatchList({ id, name, color }: ListFields & { id: number }) {
    await alertAndRethrow(async () => {
      const token = this.getToken();
      if (!token) return;
      const renamed = await this.api.renameWatchListCoins(token, { id, name, color });
      if (token !== this.getToken()) return;
      this.setLists(this.lists.map((list) => (list.id === id ? { ...list, ...renamed } : list)));
    }, this.renew);
  }

  async deleteWatchList(id: number) {
    await alertAndRethrow(async () => {
      const token = this.getToken();
      await this.api.deleteWatchList(token, id);
      analyticsLogEvent(EnumAnalyticsEventType.WATCHLIST_DELETE_SUCCESS);
      if (token !== this.getToken()) return;
      const remaining = this.lists.filter((list) => list.id !== id);
      this.setLists(remaining);
      if (id === this.selectedId && remaining[0]) this.setSelectedWatchList(remaining[0].id);
    }, this.renew);
  }

  async addCoinToWatchList(id: number, coinKeys: string[], route?: string) {
    await this.api.addCoinToWatchList(this.getToken(), id, coinKeys);
    this.setCoins(id, (coins) => [
      ...coins,
      ...coinKeys.filter((added) => !coins.some(({ key }) => key === added)).map((key) => ({ key })),
    ]);
    this.logCoins(addEvents, coinKeys, route);
  }

  async removeCoinFromWatchList(id: number, coinKeys: string[], route?: string) {
    await this.api.removeCoinToWatchList(this.getToken(), id, coinKeys);
    this.setCoins(id, (coins) => coins.filter(({ key }) => !coinKeys.includes(key)));
    const shown = this.getState().watchList.selectedWatchListCoins;
    if (shown && id === this.selectedId)
      this.dispatch(actionSetSelectedWatchListCoins(shown.filter(({ key }) => !coinKeys.includes(key))));
    this.logCoins(removeEvents, coinKeys, route);
  }

  /**
   * Adds the coin, or removes it if the list has it. `isWanted` says which of the two the user asked for, who may not
   * have seen the present list. Without an id the selected list is meant; a user without any list gets a first one.
   */
  async toggleCoinToWatchList(coinKey: string, id?: number, route?: string, isWanted?: boolean) {
    await alertAndRethrow(async () => {
      if (!(await this.lookFor(() => this.lists[0]))) {
        const created = isWanted === false ? undefined : await this.createWatchList(DEFAULT_WATCHLIST);
        if (!created) return;
        await this.addCoinToWatchList(created.id, [coinKey], route);
      } else {
        const list = this.find(id ?? this.selectedId);
        if (!list) return;
        const isThere = list.coins.some(({ key }) => key === coinKey);
        if (isThere && !isWanted) await this.removeCoinFromWatchList(list.id, [coinKey], route);
        else if (!isThere && isWanted !== false) await this.addCoinToWatchList(list.id, [coinKey], route);
      }
      await quietly(this.renew);
    }, this.renew);
  }

  async setCoinsToWatchList(
    { add, remove }: { add: string[]; remove: string[] },
    id?: number,
    route?: string,
  ) {
    await alertAndRethrow(async () => {
      const list = this.find(id ?? this.selectedId);
      if (!list) return;
      if (add.length > 0) await this.addCoinToWatchList(list.id, add, route);
      if (remove.length > 0) await this.removeCoinFromWatchList(list.id, remove, route);
      await quietly(this.renew);
    }, this.renew);
  }

  /** Puts the coins that aren't there yet into the default list. */
  async addCoinsToDefaultWatchList(coinKeys: string[], route?: string) {
    await alertAndRethrow(async () => {
      const known = await this.lookFor(() => this.lists.find(({ name }) => name === DEFAULT_WATCHLIST.name));
      const missing = coinKeys.filter((key) => !known?.coins.some((coin) => coin.key === key));
      const list = known ?? (await this.createWatchList(DEFAULT_WATCHLIST));
      if (list && missing.length > 0) await this.addCoinToWatchList(list.id, missing, route);
      quietly(this.renew);
    }, this.renew);
  }

  /** A list that isn't known may be there all the same: it has yet to be loaded, or the reply that made it was lost. */
  private async lookFor(find: () => TWatchList | undefined) {
    if (!find()) await this.loadWatchLists();
    return find();
  }

  private setCoins(id: number, change: (coins: TWatchList['coins']) => TWatchList['coins']) {
    if (this.find(id))
      this.setLists(
        this.lists.map((list) => (list.id === id ? { ...list, coins: change(list.coins) } : list)),
      );
  }

  private setLists(lists: TWatchList[]) {
    this.order.outdate();
    this.dispatch(actionSetWatchListData(lists));
  }

  private get lists() {
    return this.getState().watchList.data;
  }

  private get selectedId() {
    return this.getState().watchList.selectedWatchListId;
  }

  /** A selected id without its list counts as no selection: the list was deleted, perhaps on the web site. */
  private get selected() {
    return this.find(this.selectedId);
  }

  private find(id: number | undefined) {
    return this.lists.find((list) => list.id === id);
  }

  /** The list that the user selected last on this device, else the first one. */
  private async findListToSelect(): Promise<number | undefined> {
    let remembered: unknown;
    await quietly(async () => {
      remembered = JSON.parse((await storage.getItem(AsyncStorageKeys.WatchListSelectedId)) ?? 'null');
    });
    return (this.lists.find(({ id }) => id === remembered) ?? this.lists[0])?.id;
  }

  private logCoins(events: typeof addEvents, coinKeys: string[], route = '') {
    const event = events[route];
    if (event !== undefined) coinKeys.forEach((key) => analyticsLogEvent(event, [key]));
  }
}
