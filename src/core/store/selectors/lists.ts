import type { CrowdsaleStatus, PlatformsType } from '@/core/enums';

import { useAppSelector } from '../useAppSelector';

export const useRICOListFilters = (status: CrowdsaleStatus) =>
  useAppSelector(({ icoList }) => icoList[status].filters);
export const useRICOListAvailableFilters = (status: CrowdsaleStatus) =>
  useAppSelector(({ icoList }) => icoList[status].availableFilters);
export const useRICOListSort = (status: CrowdsaleStatus) =>
  useAppSelector(({ icoList }) => icoList[status].sort);

export const useRFundsListFilters = () => useAppSelector(({ fundsList }) => fundsList.filters);
export const useRFundsListSort = () => useAppSelector(({ fundsList }) => fundsList.sort);

export const useRTokenUnlockListFilter = () =>
  useAppSelector(({ tokenUnlockList }) => tokenUnlockList.filters);
export const useRTokenUnlockListSort = () => useAppSelector(({ tokenUnlockList }) => tokenUnlockList.sort);

export const useRDropHuntingTableFilters = () => useAppSelector(({ dropHunting }) => dropHunting.filters);

export const useRContentCenterResources = () =>
  useAppSelector(({ contentCenter }) => contentCenter.news.resources);

export const useRLaunchpadsFilters = (type: PlatformsType) =>
  useAppSelector(({ launchpads }) => launchpads[type].filter);
export const useRLaunchpadsSort = (type: PlatformsType) =>
  useAppSelector(({ launchpads }) => launchpads[type].sort);

export const useRFundingRoundsListFilters = () =>
  useAppSelector(({ fundingRoundsList }) => fundingRoundsList.filters);
export const useRFundingRoundsListSort = () =>
  useAppSelector(({ fundingRoundsList }) => fundingRoundsList.sort);
