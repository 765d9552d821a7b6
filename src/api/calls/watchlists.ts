/*
 * Reads and changes the user's watchlists and the coins in them. Creating and renaming give back a
 * watchlist, while deleting a list and adding or removing coins resolve to an unknown value, so
 * callers must not read a new state from those.
 */
import type { TCoinListItem, TSentWatchList } from '@/core/records';

import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

export const watchlistsCalls = {
  getWatchLists(token?: string) {
    return build('getWatchLists').withHeaders(tryToken(token)).fetchList<TSentWatchList>();
  },

  getWatchListsCoins(token: string | undefined, id: number) {
    return build('getWatchListsCoins')
      .withHeaders(tryToken(token))
      .withUrlParam('id', id)
      .fetchList<TCoinListItem>();
  },

  createWatchListCoins(
    token: string | undefined,
    name: string,
    color: string | undefined,
    isForConsolidatedVesting?: boolean,
  ) {
    return build('createWatchListCoins')
      .withHeaders(tryToken(token))
      .withBody({ name, color, isForConsolidatedVesting })
      .fetchSaved<TSentWatchList>();
  },

  async renameWatchListCoins(
    token: string | undefined,
    { id, name, color }: { id: number; name: string; color?: string },
  ): Promise<TSentWatchList> {
    // The sent values come first and the reply is spread over them. With id 7 and name "A", a
    // reply of `{ name: "B" }` gives id 7, name "B" and the color that was sent. A field that the
    // reply holds as null still replaces the sent one.
    const renamed = await build('renameWatchListCoins')
      .withHeaders(tryToken(token))
      .withUrlParam('id', id)
      .withBody({ name, color })
      .fetchData<Partial<TSentWatchList>>();
    // The reply may lack any of these fields.
    return { id, name, color, ...renamed };
  },

  deleteWatchList(token: string | undefined, watchListId: number) {
    return build('deleteWatchList')
      .withHeaders(tryToken(token))
      .withUrlParam('watchListId', watchListId)
      .fetchData<unknown>();
  },

  addCoinToWatchList(token: string | undefined, watchListId: number, coinKeys: string[]) {
    return build('addCoinToWatchList')
      .withHeaders(tryToken(token))
      .withUrlParam('watchListId', watchListId)
      .withBody({ coinKeys })
      .fetchData<unknown>();
  },

  // Takes the same path parameter and body as adding coins; only the endpoint key tells the two
  // apart.
  removeCoinToWatchList(token: string | undefined, watchListId: number, coinKeys: string[]) {
    return build('removeCoinToWatchList')
      .withHeaders(tryToken(token))
      .withUrlParam('watchListId', watchListId)
      .withBody({ coinKeys })
      .fetchData<unknown>();
  },
};
