import { EndlessList } from '@/components/lists/EndlessList';
import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useRMyShopItemsData } from '@/core/store';
import { useOnReturn } from '@/hooks/useOnReturn';

import { HubPage } from '../HubPage';
import { useStoredPages } from '../useStoredPages';
import { RewardItem } from './RewardItem';
import { RewardItemSkeleton } from './RewardItemSkeleton';
import { RewardsEmpty } from './RewardsEmpty';

/** What the user has taken from the shop. */
export function MyRewards() {
  const controller = useController(GamificationController);
  const { rows, reload } = useStoredPages({
    page: useRMyShopItemsData(),
    load: (query) => controller.getMyShopItems(query),
  });
  // Rewards are bought on the web site.
  useOnReturn(reload);

  return (
    <HubPage>
      <EndlessList
        of={rows}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => (
          <RewardItem item={item} isMyReward screen={RouteNames.EARN_HUB__TAB_MY_REWARDS} />
        )}
        placeholder={<RewardItemSkeleton />}
        nothing={<RewardsEmpty />}
      />
    </HubPage>
  );
}
