import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TCoinListItem, TWatchList } from '@/core/records';

import { reset } from './reset';

type WatchListState = {
  data: TWatchList[];
  /** Absent until those of the selected list have come. */
  selectedWatchListCoins?: TCoinListItem[];
  selectedWatchListCoinsIsLoading: boolean;
  selectedWatchListCoinsIsFailed?: boolean;
  selectedWatchListId?: number;
  isFirstLoaded?: boolean;
};

const initialState: WatchListState = {
  data: [],
  selectedWatchListCoins: undefined,
  // True before any load, so that the first thing shown is the loading state and not an empty list.
  selectedWatchListCoinsIsLoading: true,
  selectedWatchListId: undefined,
  isFirstLoaded: undefined,
};

export const actionSetWatchListData = createAction<TWatchList[]>('SET_WATCHLIST_DATA');
export const actionSetSelectedWatchListID = createAction<number | undefined>('SET_SELECTED_WATCHLIST_ID');
export const actionSetSelectedWatchListCoins = createAction<TCoinListItem[]>('SET_SELECTED_WATCHLIST_COINS');
export const actionSetSelectedWatchListCoinsLoading = createAction<boolean>(
  'SET_SELECTED_WATCHLIST_COINS_LOADING',
);
export const actionSetSelectedWatchListCoinsFailed = createAction('SET_SELECTED_WATCHLIST_COINS_FAILED');

export const watchListReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(reset, () => initialState)
    .addCase(actionSetWatchListData, (state, { payload }) => {
      state.data = payload;
      state.isFirstLoaded = true;
    })
    .addCase(actionSetSelectedWatchListID, (state, { payload }) => {
      if (payload !== state.selectedWatchListId) state.selectedWatchListCoins = undefined;
      state.selectedWatchListId = payload;
    })
    .addCase(actionSetSelectedWatchListCoins, (state, { payload }) => {
      state.selectedWatchListCoins = payload;
      state.selectedWatchListCoinsIsLoading = false;
    })
    .addCase(actionSetSelectedWatchListCoinsLoading, (state, { payload }) => {
      state.selectedWatchListCoinsIsLoading = payload;
      state.selectedWatchListCoinsIsFailed = false;
    })
    .addCase(actionSetSelectedWatchListCoinsFailed, (state) => {
      state.selectedWatchListCoinsIsLoading = false;
      state.selectedWatchListCoinsIsFailed = true;
    }),
);
