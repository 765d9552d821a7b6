import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TGlobalSearchData, TGlobalSearchHit } from '@/core/records';

/** The search index, and the results that the user opened, the latest first. */
type GlobalSearchState = { data?: TGlobalSearchData; history: TGlobalSearchHit[] };

const initialState: GlobalSearchState = { data: undefined, history: [] };

export const actionSetGlobalSearchData = createAction<TGlobalSearchData>('SET_GLOBAL_SEARCH_DATA');
export const actionSetGlobalSearchHistory = createAction<TGlobalSearchHit[]>('SET_GLOBAL_SEARCH_HISTORY');

export const globalSearchReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetGlobalSearchData, (state, { payload }) => {
      state.data = payload;
    })
    .addCase(actionSetGlobalSearchHistory, (state, { payload }) => {
      state.history = payload;
    }),
);
