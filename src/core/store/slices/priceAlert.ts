import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TPriceAlert } from '@/core/records';

import { reset } from './reset';

/** Absent until the first load; an empty list means that the user has no alerts. */
type PriceAlertState = { data?: TPriceAlert[] };

const initialState: PriceAlertState = { data: undefined };

export const actionSetUserPriceAlerts = createAction<TPriceAlert[]>('SET_USER_PRICE_ALERTS');

export const priceAlertsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(reset, () => initialState)
    .addCase(actionSetUserPriceAlerts, (state, { payload }) => {
      state.data = payload;
    }),
);
