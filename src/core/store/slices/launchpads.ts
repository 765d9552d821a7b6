import { createAction, createReducer } from '@reduxjs/toolkit';

import { LaunchpadListSortValue, TSortDirection } from '@/core/enums';
import type { PlatformsType } from '@/core/enums';

/** Only what the user has set. */
export type TLaunchpadListFilter = {
  tokenPlatforms?: string[];
  tags?: string[];
  tokensaleCountFrom?: number;
  tokensaleCountTo?: number;
  currentRoiFrom?: number;
  currentRoiTo?: number;
  athRoiFrom?: number;
  athRoiTo?: number;
  totalFundsRaisedFrom?: number;
  totalFundsRaisedTo?: number;
  enterPriceFrom?: number;
  enterPriceTo?: number;
  marketCapFrom?: number;
  marketCapTo?: number;
};

export type TLaunchpadListSort = { value: LaunchpadListSortValue; direction: TSortDirection };

type LaunchpadsState = Record<PlatformsType, { sort: TLaunchpadListSort; filter: TLaunchpadListFilter }>;

const initialEntry: LaunchpadsState[PlatformsType] = {
  sort: { value: LaunchpadListSortValue.default, direction: TSortDirection.ASC },
  filter: {},
};

const initialState: LaunchpadsState = { IDO: initialEntry, IEO: initialEntry, ICO: initialEntry };

export const actionSetLaunchpadsFilters = createAction<{ type: PlatformsType; filter: TLaunchpadListFilter }>(
  'SET_LAUNCHPADS_LIST_FILTERS',
);
export const actionSetLaunchpadsSort = createAction<{ type: PlatformsType; sort: TLaunchpadListSort }>(
  'SET_LAUNCHPADS_LIST_SORT',
);

export const launchpadsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetLaunchpadsFilters, (state, { payload }) => {
      state[payload.type].filter = payload.filter;
    })
    .addCase(actionSetLaunchpadsSort, (state, { payload }) => {
      state[payload.type].sort = payload.sort;
    }),
);
