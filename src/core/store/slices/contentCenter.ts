import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TNewsSource } from '@/core/records';

import { actionSetAppLanguage } from './app';

type ContentCenterState = {
  news: {
    resources: {
      data: TNewsSource[];
      /** Ids of the sources that the user reads; absent until chosen. */
      selected?: number[];
    };
  };
};

const initialState: ContentCenterState = { news: { resources: { data: [], selected: undefined } } };

export const actionContentCenterSetNewsResources = createAction<TNewsSource[]>(
  'SET_CONTENT_CENTER_NEWS_RESOURCES',
);
export const actionContentCenterSetNewsResourcesSelected = createAction<number[]>(
  'SET_CONTENT_CENTER_NEWS_RESOURCES_SELECTED',
);

export const contentCenterReducer = createReducer(initialState, (builder) =>
  builder
    // Every language has sources of its own.
    .addCase(actionSetAppLanguage, () => initialState)
    .addCase(actionContentCenterSetNewsResources, (state, { payload }) => {
      state.news.resources.data = payload;
    })
    .addCase(actionContentCenterSetNewsResourcesSelected, (state, { payload }) => {
      state.news.resources.selected = payload;
    }),
);
