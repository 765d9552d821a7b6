import { createAction, createReducer } from '@reduxjs/toolkit';

import { FundsListSortValue, TSortDirection } from '@/core/enums';

import { initFilterParam } from '../filterValues';
import type { TRange } from '../filterValues';

export type TFundsListFilters = {
  type: string[];
  tier: number[];
  location: string[];
  retailRoi: TRange;
  portfolio: TRange;
  fundingRounds: TRange;
  leadInvestments: TRange;
  latestDeal: TRange;
  preferredStageAny: string[];
  focusAreaAny: string[];
  mainFundingCountryAny: string[];
  avgRoundRaise: TRange;
  latestDealMaxDaysAgo?: number;
};

export type TFundsListSort = { value: FundsListSortValue; direction: TSortDirection };

type FundsListState = { filters: TFundsListFilters; sort: TFundsListSort };

export const FundsListFilterInitialState: TFundsListFilters = {
  type: [],
  tier: [],
  location: [],
  retailRoi: initFilterParam,
  portfolio: initFilterParam,
  fundingRounds: initFilterParam,
  leadInvestments: initFilterParam,
  latestDeal: initFilterParam,
  preferredStageAny: [],
  focusAreaAny: [],
  mainFundingCountryAny: [],
  avgRoundRaise: initFilterParam,
};

const initialState: FundsListState = {
  filters: FundsListFilterInitialState,
  sort: { value: FundsListSortValue.default, direction: TSortDirection.DESC },
};

export const actionFundsListSetFilters = createAction<TFundsListFilters>('SET_FUNDS_LIST_FILTERS');
export const actionFundsListSetSort = createAction<TFundsListSort>('SET_FUNDS_LIST_SORT');

export const fundsListReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionFundsListSetFilters, (state, { payload }) => {
      state.filters = payload;
    })
    .addCase(actionFundsListSetSort, (state, { payload }) => {
      state.sort = payload;
    }),
);
