import { config } from '@/api';
import { DedupingIntervals } from '@/core/constants';
import { AsyncStorageKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TGlobalSearchData, TGlobalSearchHit } from '@/core/records';
import { actionSetGlobalSearchData, actionSetGlobalSearchHistory } from '@/core/store';
import { storage } from '@/platform/storage';

import { Controller } from './Controller';

const HISTORY_LENGTH = 31;

/** The index that the app searches on the device, and what the user found with it. */
export class GlobalSearchController extends Controller {
  private asked?: { server: string; time: number; index: Promise<TGlobalSearchData> };

  async init() {
    if (!this.getState().globalSearch.data) quietly(() => this.loadIndex());
    if (!this.hasHistory) await quietly(() => this.restoreHistory());
  }

  /** The start of the app, the search and the pickers want the same long list: one request serves them all. */
  getGlobalSearchData() {
    const server = config.baseURL;
    const time = Date.now();
    const { asked } = this;
    if (asked?.server === server && time - asked.time < DedupingIntervals.EXTRA_LONG) return asked.index;

    const index = this.api.getGlobalSearch();
    this.asked = { server, time, index };
    index.catch(() => {
      if (this.asked?.index === index) this.asked = undefined;
    });
    return index;
  }

  /** Puts an opened result in front; a whole list takes the place of the history. */
  updateSearchHistory(opened: TGlobalSearchHit | TGlobalSearchHit[]) {
    const history = Array.isArray(opened)
      ? opened
      : [opened, ...this.getState().globalSearch.history.filter(({ key }) => key !== opened.key)].slice(
          0,
          HISTORY_LENGTH,
        );
    this.dispatch(actionSetGlobalSearchHistory(history));
    quietly(() => storage.setItem(AsyncStorageKeys.SearchHistory, JSON.stringify(history)));
  }

  private get hasHistory() {
    return this.getState().globalSearch.history.length > 0;
  }

  private async loadIndex() {
    this.dispatch(actionSetGlobalSearchData(await this.getGlobalSearchData()));
  }

  private async restoreHistory() {
    const stored = await storage.getItem(AsyncStorageKeys.SearchHistory);
    const history: unknown = stored && JSON.parse(stored);
    // Whatever was opened meanwhile is newer.
    if (!Array.isArray(history) || this.hasHistory) return;
    this.updateSearchHistory(history.filter(isHit));
  }
}

/** An entry that is damaged, or comes from an older app, must not keep the search from being drawn. */
function isHit(entry: unknown): entry is TGlobalSearchHit {
  if (!hasTexts(entry, ['key', 'name'], ['symbol', 'icon'])) return false;
  const coins = 'rankedCoins' in entry ? entry.rankedCoins : undefined;
  return (
    (coins ?? undefined) === undefined ||
    (Array.isArray(coins) && coins.every((coin) => hasTexts(coin, ['key'], ['icon'])))
  );
}

function hasTexts(entry: unknown, needed: string[], optional: string[]): entry is object {
  if (typeof entry !== 'object' || entry === null) return false;
  const isText = (name: string) => typeof Reflect.get(entry, name) === 'string';
  return (
    needed.every(isText) &&
    optional.every((name) => isText(name) || (Reflect.get(entry, name) ?? undefined) === undefined)
  );
}
