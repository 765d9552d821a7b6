import { createSelector } from '@reduxjs/toolkit';

import type { TCoinCategory, TFundRef } from '@/core/records';

import type { RootState } from '../store';
import { useAppSelector } from '../useAppSelector';

export const useGetRCoinsTags = () => useAppSelector(({ coins }) => coins.tags);
export const useGetRPlatformTokens = () => useAppSelector(({ coins }) => coins.tokens);
export const useRGetRFunds = () => useAppSelector(({ coins }) => coins.funds);
export const useRGetRFundsCategories = () => useAppSelector(selectFundsCategories);
export const useGetRExchanges = () => useAppSelector(({ coins }) => coins.exchanges);
export const useRGetRCoinsCategories = () => useAppSelector(({ coins }) => coins.categories);
export const useGetRCoinsFilters = () => useAppSelector(({ coins }) => coins.filters);
export const useGetRGainersFilters = () => useAppSelector(({ coins }) => coins.gainersFilter);
export const useGetRLosersFilters = () => useAppSelector(({ coins }) => coins.losersFilter);
export const useGetRNewATHFilters = () => useAppSelector(({ coins }) => coins.newATHFilter);
export const useGetRNewATLFilters = () => useAppSelector(({ coins }) => coins.newATLFilter);
export const useGetRCoinsCategoriesFilter = () => useAppSelector(({ coins }) => coins.coinsCategoriesFilter);
export const useGetRCoinsTagsFilter = () => useAppSelector(({ coins }) => coins.coinsTagsFilter);

/** The categories that funds belong to, each once, by rising id. */
export const selectFundsCategories = createSelector(
  ({ coins }: RootState) => coins.funds,
  (funds: TFundRef[]) => {
    const categories = new Map<number, TCoinCategory>();
    for (const { category } of funds) {
      if (category?.id && !categories.has(category.id)) categories.set(category.id, category);
    }
    return [...categories.values()].sort((one, other) => one.id - other.id);
  },
);
