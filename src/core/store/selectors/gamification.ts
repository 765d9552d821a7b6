import { availableFirst } from '@/core/rewards';

import { useAppSelector } from '../useAppSelector';

/** The points of the Earn hub. */
export const useRRocketBalance = () => useAppSelector(({ gamification }) => gamification.rocketBalance);

/** The shop as far as it was paged through; what can be taken now stands first. */
export function useRShopItemsData() {
  const balance = useRRocketBalance();
  const page = useAppSelector(({ gamification }) => gamification.shopItemsData);
  return { ...page, data: availableFirst(page.data, balance) };
}

export const useRMyShopItemsData = () => useAppSelector(({ gamification }) => gamification.myShopItemsData);
export const useRMissionsData = () => useAppSelector(({ gamification }) => gamification.missionsData);
