import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import type { EnumFilterButton, RewardsSortBy } from '@/core/enums';
import { availableFirst, filterRewards } from '@/core/rewards';
import { useRRocketBalance, useRShopItemsData, useRUserToken } from '@/core/store';
import { useNow } from '@/hooks/useNow';

import { useStoredPages } from '../useStoredPages';

/**
 * The rewards that a filter leaves of the shop; what can be taken now stands first. The user's own rewards are loaded
 * too, since their cards lead elsewhere.
 */
export function useShop(filterBy: EnumFilterButton, sortBy?: RewardsSortBy) {
  const controller = useController(GamificationController);
  const isSignedIn = Boolean(useRUserToken());
  const page = useRShopItemsData();
  const balance = useRRocketBalance();
  const now = useNow('minute');

  return useStoredPages({
    page,
    shown: filterRewards(availableFirst(page.data, balance, now), filterBy, balance, now),
    load: async ({ skip, isAnew }) => {
      await controller.getShopItems({ skip, sortBy, isAnew });
      if (isSignedIn) await controller.getMyShopItems({ skip });
    },
  });
}
