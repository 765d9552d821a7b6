import { useAppSelector } from '../useAppSelector';

/** The points of the Earn hub. */
export const useRRocketBalance = () => useAppSelector(({ gamification }) => gamification.rocketBalance);

/** The shop as far as it was paged through. */
export const useRShopItemsData = () => useAppSelector(({ gamification }) => gamification.shopItemsData);
export const useRMyShopItemsData = () => useAppSelector(({ gamification }) => gamification.myShopItemsData);
export const useRMissionsData = () => useAppSelector(({ gamification }) => gamification.missionsData);
