import { createAction, createReducer } from '@reduxjs/toolkit';

import type { DropHuntingActivityStatus, EnumConditions } from '@/core/enums';
import type { TDropHuntingOption } from '@/core/records';

/** Only what the user has set; ages are counts of days as texts. */
export type TDropHuntingFilters = {
  activityTypesAny?: string[];
  rewardTypes?: string[];
  statuses?: DropHuntingActivityStatus[];
  activityCreatedFrom?: string;
  statusUpdatedFrom?: string;
  totalRaiseMin?: number;
  totalRaiseMax?: number;
  categories?: TDropHuntingOption[];
  tags?: TDropHuntingOption[];
  ecosystems?: string[];
  conditions?: { ecosystems?: EnumConditions };
};

type DropHuntingState = { filters: TDropHuntingFilters };

const initialState: DropHuntingState = { filters: {} };

export const actionSetDropHuntingFilters = createAction<TDropHuntingFilters>('SET_DROP_HUNTING_FILTERS');

export const dropHuntingReducer = createReducer(initialState, (builder) =>
  builder.addCase(actionSetDropHuntingFilters, (state, { payload }) => {
    state.filters = payload;
  }),
);
