import { useAppSelector } from '../useAppSelector';

export const useGetRWatchListData = () => useAppSelector(({ watchList }) => watchList.data);
export const useGetRWatchListIsFirstLoaded = () =>
  useAppSelector(({ watchList }) => Boolean(watchList.isFirstLoaded));
export const useGetRSelectedWatchListId = () =>
  useAppSelector(({ watchList }) => watchList.selectedWatchListId);
export const useGetRSelectedWatchList = () =>
  useAppSelector(({ watchList }) => watchList.data.find(({ id }) => id === watchList.selectedWatchListId));
export const useGetRSelectedWatchListCoins = () =>
  useAppSelector(({ watchList }) => watchList.selectedWatchListCoins);
export const useGetRSelectedWatchListCoinsIsLoading = () =>
  useAppSelector(({ watchList }) => watchList.selectedWatchListCoinsIsLoading);
export const useGetRSelectedWatchListCoinsIsFailed = () =>
  useAppSelector(({ watchList }) => Boolean(watchList.selectedWatchListCoinsIsFailed));
