import { createAction, createReducer } from '@reduxjs/toolkit';

import type { TCoinCategory, TCoinTag, TExchange, TFundRef, TTokenPlatform } from '@/core/records';

import { initialCoinsCategoriesFilter, initialFilter } from '../coinFilters';
import type { TCoinsCategoriesFilter, TCoinsListFilter } from '../coinFilters';

type CoinsState = {
  tags: TCoinTag[];
  tokens: TTokenPlatform[];
  funds: TFundRef[];
  exchanges: TExchange[];
  categories: TCoinCategory[];
  /** The filter of the list of all coins. */
  filters: TCoinsListFilter;
  gainersFilter: TCoinsListFilter;
  losersFilter: TCoinsListFilter;
  newATHFilter: TCoinsListFilter;
  newATLFilter: TCoinsListFilter;
  coinsTagsFilter: TCoinsCategoriesFilter;
  coinsCategoriesFilter: TCoinsCategoriesFilter;
};

const initialState: CoinsState = {
  tags: [],
  tokens: [],
  funds: [],
  exchanges: [],
  categories: [],
  filters: initialFilter,
  gainersFilter: initialFilter,
  losersFilter: initialFilter,
  newATHFilter: initialFilter,
  newATLFilter: initialFilter,
  coinsTagsFilter: initialCoinsCategoriesFilter,
  coinsCategoriesFilter: initialCoinsCategoriesFilter,
};

export const actionSetCoinTags = createAction<TCoinTag[]>('SET_COIN_TAGS');
export const actionSetCoinTokens = createAction<TTokenPlatform[]>('SET_COIN_TOKENS');
export const actionSetFunds = createAction<TFundRef[]>('SET_FUNDS');
export const actionSetExchanges = createAction<TExchange[]>('SET_EXCHANGES');
export const actionSetCoinCategories = createAction<TCoinCategory[]>('SET_COIN_CATEGORIES');
export const actionSetAllCoinsFilters = createAction<TCoinsListFilter>('SET_ALL_COINS_FILTER');
export const actionSetGainersFilters = createAction<TCoinsListFilter>('SET_GAINERS_FILTER');
export const actionSetLosersFilters = createAction<TCoinsListFilter>('SET_LOSERS_FILTER');
export const actionSetNewATHFilters = createAction<TCoinsListFilter>('SET_NEW_ATH_FILTER');
export const actionSetNewATLFilters = createAction<TCoinsListFilter>('SET_NEW_ATL_FILTER');
export const actionSetCoinsCategoriesFilters = createAction<TCoinsCategoriesFilter>(
  'SET_COINS_CATEGORIES_FILTER',
);
export const actionSetCoinsTagsFilters = createAction<TCoinsCategoriesFilter>('SET_COINS_TAGS_FILTER');

export const coinsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actionSetCoinTags, (state, { payload }) => {
      state.tags = payload;
    })
    .addCase(actionSetCoinTokens, (state, { payload }) => {
      state.tokens = payload;
    })
    .addCase(actionSetFunds, (state, { payload }) => {
      state.funds = payload;
    })
    .addCase(actionSetExchanges, (state, { payload }) => {
      state.exchanges = payload;
    })
    .addCase(actionSetCoinCategories, (state, { payload }) => {
      state.categories = payload;
    })
    .addCase(actionSetAllCoinsFilters, (state, { payload }) => {
      state.filters = payload;
    })
    .addCase(actionSetGainersFilters, (state, { payload }) => {
      state.gainersFilter = payload;
    })
    .addCase(actionSetLosersFilters, (state, { payload }) => {
      state.losersFilter = payload;
    })
    .addCase(actionSetNewATHFilters, (state, { payload }) => {
      state.newATHFilter = payload;
    })
    .addCase(actionSetNewATLFilters, (state, { payload }) => {
      state.newATLFilter = payload;
    })
    .addCase(actionSetCoinsCategoriesFilters, (state, { payload }) => {
      state.coinsCategoriesFilter = payload;
    })
    .addCase(actionSetCoinsTagsFilters, (state, { payload }) => {
      state.coinsTagsFilter = payload;
    }),
);
