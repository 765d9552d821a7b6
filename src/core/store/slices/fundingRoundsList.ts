import { createAction, createReducer } from '@reduxjs/toolkit';

import { EnumFundingRoundTokenTradingStatus, FundingRoundsSortValue, TSortDirection } from '@/core/enums';

import { anyOf, initFilterParam } from '../filterValues';
import type { TListFilter, TRange } from '../filterValues';

export type TFundingRoundsListFilter = {
  funds: TListFilter;
  fundType: string[];
  stage: string[];
  date: { from?: string; to?: string };
  category: TListFilter;
  tags: TListFilter;
  ecosystems: TListFilter;
  jurisdiction: { data: string[] };
  raise: TRange;
  totalRaise: TRange;
  valuation: TRange;
  twitterScore: TRange;
  tag: string[];
  leads: TListFilter;
  tiers: TListFilter;
  fundCategories: string[];
  tokenAvailability: EnumFundingRoundTokenTradingStatus;
  /** Excludes a choice of stages. */
  earlyStageOnly: boolean;
};

export type TFundingRoundsListSort = { value: FundingRoundsSortValue; direction: TSortDirection };

type FundingRoundsListState = { filters: TFundingRoundsListFilter; sort: TFundingRoundsListSort };

export const FundingRoundsListFilterInitialState: TFundingRoundsListFilter = {
  funds: anyOf,
  fundType: [],
  stage: [],
  date: { from: undefined, to: undefined },
  category: anyOf,
  tags: anyOf,
  ecosystems: anyOf,
  jurisdiction: { data: [] },
  raise: initFilterParam,
  totalRaise: initFilterParam,
  valuation: initFilterParam,
  twitterScore: initFilterParam,
  tag: [],
  leads: anyOf,
  tiers: anyOf,
  fundCategories: [],
  tokenAvailability: EnumFundingRoundTokenTradingStatus.all,
  earlyStageOnly: false,
};

const initialState: FundingRoundsListState = {
  filters: FundingRoundsListFilterInitialState,
  sort: { value: FundingRoundsSortValue.date, direction: TSortDirection.DESC },
};

export const actionSetFundingRoundsListFilters = createAction<TFundingRoundsListFilter>(
  'SET_FUNDING_ROUNDS_LIST_FILTER',
);
export const actionSetFundingRoundsListSort = createAction<TFundingRoundsListSort>(
  'SET_FUNDING_ROUNDS_LIST_SORT',
);

export const fundingRoundsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetFundingRoundsListFilters, (state, { payload }) => {
      state.filters = payload;
    })
    .addCase(actionSetFundingRoundsListSort, (state, { payload }) => {
      state.sort = payload;
    }),
);
