import type { UserRole } from '@/core/enums';

import { useAppSelector } from '../useAppSelector';

const rolesWithDevMenu: (UserRole | undefined)[] = ['translator', 'super-manager', 'developer'];

/** Absent when signed out: the test of whether somebody is signed in. */
export const useRUserToken = () => useAppSelector(({ user }) => user.token);
export const useRUserInfo = () => useAppSelector(({ user }) => user.info);
export const useRUserShowDevMenu = () =>
  useAppSelector(({ user }) => rolesWithDevMenu.includes(user.info?.role));

export const useGetRPriceAlertData = () => useAppSelector(({ priceAlert }) => priceAlert.data);

export const useGetRGlobalSearchData = () => useAppSelector(({ globalSearch }) => globalSearch.data);
export const useGetRGlobalSearchHistory = () => useAppSelector(({ globalSearch }) => globalSearch.history);
