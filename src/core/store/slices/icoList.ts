import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CrowdsaleStatus, ICOSortValue, TSortDirection } from '@/core/enums';
import type { TTokenSaleFilterOptions } from '@/core/records';

import { anyOf } from '../filterValues';
import type { TDaySpan, TListFilter, TMinMaxRange } from '../filterValues';

export type TICOListFilter = {
  tokenSaleStartDates: TDaySpan;
  tokenSaleEndDates: TDaySpan;
  tokenSaleTypes: TListFilter;
  launchpads: TListFilter;
  categories: TListFilter;
  tags: TListFilter;
  ecosystems: TListFilter;
  blockchains: TListFilter;
  funds: TListFilter;
  raise: TMinMaxRange;
  totalRaise: TMinMaxRange;
  initialCap: TMinMaxRange;
  salePrice: TMinMaxRange;
  /** Only sales whose token is not listed yet. */
  notListed: boolean;
  roi: TMinMaxRange;
  athRoi: TMinMaxRange;
  marketCap: TMinMaxRange;
  volume24h: TMinMaxRange;
  tokenSaleListingDate: TDaySpan;
  twitterScore: TMinMaxRange;
};

export type TICOListSort = { value: ICOSortValue; direction: TSortDirection };

/** One tab of the token sales; without a sort the service's order holds. */
type ICOListEntry = {
  filters: TICOListFilter;
  availableFilters?: TTokenSaleFilterOptions;
  sort?: TICOListSort;
};

type ICOListState = Record<CrowdsaleStatus, ICOListEntry>;

const anyDay: TDaySpan = { start: undefined, end: undefined };
const anyAmount: TMinMaxRange = { min: undefined, max: undefined };

export const ICOListFilterInitialState: TICOListFilter = {
  tokenSaleStartDates: anyDay,
  tokenSaleEndDates: anyDay,
  tokenSaleTypes: anyOf,
  launchpads: anyOf,
  categories: anyOf,
  tags: anyOf,
  ecosystems: anyOf,
  blockchains: anyOf,
  funds: anyOf,
  raise: anyAmount,
  totalRaise: anyAmount,
  initialCap: anyAmount,
  salePrice: anyAmount,
  notListed: false,
  roi: anyAmount,
  athRoi: anyAmount,
  marketCap: anyAmount,
  volume24h: anyAmount,
  tokenSaleListingDate: anyDay,
  twitterScore: anyAmount,
};

const initialEntry: ICOListEntry = {
  filters: ICOListFilterInitialState,
  availableFilters: undefined,
  sort: undefined,
};

const initialState: ICOListState = { upcoming: initialEntry, active: initialEntry, past: initialEntry };

export const actionSetICOListFilters = createAction<{ entity: CrowdsaleStatus; filters: TICOListFilter }>(
  'SET_ICO_LIST_FILTER',
);
export const actionSetICOListAvailableFilters = createAction<{
  status: CrowdsaleStatus;
  data: TTokenSaleFilterOptions;
}>('SET_ICO_LIST_AVAILABLE_FILTER');
export const actionSetICOSort = createAction<{ status: CrowdsaleStatus; sort?: TICOListSort }>(
  'SET_ICO_LIST_SORT',
);

export const icoListReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetICOListFilters, (state, { payload }) => {
      state[payload.entity].filters = payload.filters;
    })
    .addCase(actionSetICOListAvailableFilters, (state, { payload }) => {
      state[payload.status].availableFilters = payload.data;
    })
    .addCase(actionSetICOSort, (state, { payload }) => {
      state[payload.status].sort = payload.sort;
    }),
);
