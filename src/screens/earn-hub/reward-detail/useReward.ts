import { useState } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';
import type { TShopItem } from '@/core/records';
import { useRUserToken } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

import type { RewardRecord } from './rewardFacts';

/** A reward as its card knows it, then in full, with what its owner holds of it. Each part comes by itself. */
export function useReward(known: TShopItem) {
  const controller = useController(GamificationController);
  const { slug } = known;
  // Codes are for their owner alone, so the next visit asks anew.
  const [openedAt] = useState(Date.now);
  const full = useLoaded(['reward', slug, openedAt], () => controller.getMyShopItemById(slug));
  // A session that was ended elsewhere may have ended because the phone was lost.
  const isSignedIn = Boolean(useRUserToken());
  const holding = useLoaded(isSignedIn ? ['rewardHolding', slug, openedAt] : undefined, () =>
    controller.getShopItemReward(slug),
  );

  const reward: RewardRecord = { ...known, ...full.data?.writeOff, ...holding.data };
  const refresh = () => Promise.all([full.refresh(), holding.refresh()]);
  return { reward, holding, isLoading: full.isLoading || full.isRefreshing, refresh };
}
