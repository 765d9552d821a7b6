import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import type { EnumFilterButton, RewardsSortBy } from '@/core/enums';
import { filterRewards } from '@/core/rewards';
import { useRRocketBalance, useRShopItemsData, useRUserToken } from '@/core/store';

import { useStoredPages } from '../useStoredPages';

/** The rewards that a filter leaves of the shop. Those of the user come along: a card leads elsewhere for its owner. */
export function useShop(filterBy: EnumFilterButton, sortBy?: RewardsSortBy) {
  const controller = useController(GamificationController);
  const isSignedIn = Boolean(useRUserToken());
  const page = useRShopItemsData();

  return useStoredPages({
    page,
    shown: filterRewards(page.data, filterBy, useRRocketBalance()),
    load: async ({ skip, isAnew }) => {
      await controller.getShopItems({ skip, sortBy, isAnew });
      if (isSignedIn) await controller.getMyShopItems({ skip });
    },
  });
}
