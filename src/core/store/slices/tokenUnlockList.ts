import { createAction, createReducer } from '@reduxjs/toolkit';

import { TokenUnlockListSortValue, TSortDirection } from '@/core/enums';
import type { Periods } from '@/core/enums';

import { allOf, initFilterParam } from '../filterValues';
import type { TListFilter, TRange } from '../filterValues';

export type TTokenUnlockListFilter = {
  watchlistCoins: boolean;
  enableSmallUnlocks: boolean;
  nextUnlock: TRange;
  unlocked: TRange;
  marketCap: TRange;
  circulatingSupply: TRange;
  circulatingSupplyPercent: TRange;
  fdv: TRange;
  volume24h: TRange;
  tradingOn: TListFilter;
  blockchains: TListFilter;
  categories: TListFilter;
  tags: TListFilter;
  ecosystems: TListFilter;
  funds: TListFilter;
  coins: string[];
  priceChange?: { range: TRange; period: Periods }[];
};

export type TTokenUnlockListSort = { value: TokenUnlockListSortValue; direction: TSortDirection };

type TokenUnlockListState = { sort: TTokenUnlockListSort; filters: TTokenUnlockListFilter };

export const TokenUnlockListFilterDefault: TTokenUnlockListFilter = {
  watchlistCoins: false,
  enableSmallUnlocks: false,
  nextUnlock: initFilterParam,
  unlocked: initFilterParam,
  marketCap: initFilterParam,
  circulatingSupply: initFilterParam,
  circulatingSupplyPercent: initFilterParam,
  fdv: initFilterParam,
  volume24h: initFilterParam,
  tradingOn: allOf,
  blockchains: allOf,
  categories: allOf,
  tags: allOf,
  ecosystems: allOf,
  funds: allOf,
  coins: [],
};

const initialState: TokenUnlockListState = {
  sort: { value: TokenUnlockListSortValue.date, direction: TSortDirection.ASC },
  filters: TokenUnlockListFilterDefault,
};

export const actionTokenUnlockListSetSort = createAction<TTokenUnlockListSort>('SET_TOKEN_UNLOCK_LIST_SORT');
export const actionTokenUnlockListSetFilter = createAction<TTokenUnlockListFilter>(
  'SET_TOKEN_UNLOCK_LIST_FILTER',
);

export const tokenUnlockListReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionTokenUnlockListSetSort, (state, { payload }) => {
      state.sort = payload;
    })
    .addCase(actionTokenUnlockListSetFilter, (state, { payload }) => {
      state.filters = payload;
    }),
);
