import { useState } from 'react';

import { CoinDetailController } from '@/controllers/CoinDetailController';
import { CoinsController } from '@/controllers/CoinsController';
import { DropHuntingController } from '@/controllers/DropHuntingController';
import { useController } from '@/controllers/useController';
import type { TCoinDetail, TDropHuntingActivityDetail } from '@/core/records';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

import { useOwnVotes } from './useDropHuntingVotes';

/** An activity's key begins with that of its coin. */
export const coinKeyOf = (activityKey: string) => activityKey.replace(/-activity.*/, '');

export function useActivity(key: string) {
  const controller = useController(DropHuntingController);
  return useLoaded(['drop-hunting/activities', key], () => controller.fetchActivity(key));
}

/** The coin that an activity belongs to, and who stands behind it with money and attention. */
export function useActivityCoin(coinKey: string) {
  const coins = useController(CoinsController);
  const detail = useController(CoinDetailController);

  return {
    coin: useLoaded(['drop-hunting/coin', coinKey], () => coins.getCoinDetail(coinKey)),
    rounds: useLoaded(['drop-hunting/funding-rounds', coinKey], () =>
      coins.fetchFundingRoundsWithTieredInvestors(coinKey),
    ),
    nodeSales: useLoaded(['drop-hunting/node-sales', coinKey], () => detail.getNodeSales(coinKey)),
    social: useLoaded(['drop-hunting/twitter-score', coinKey], () => coins.getCoinTwitterInfo(coinKey)),
    funds: useLoaded('coins/funds', () => coins.loadFunds()),
  };
}

/** All that an activity's page shows. A pull loads the activity, the user's vote on it and whatever has failed. */
export function useActivityPage(
  key: string,
): Loaded<{ coin: TCoinDetail; activity: TDropHuntingActivityDetail }> {
  const activity = useActivity(key);
  const votes = useOwnVotes([key]);
  const { coin, ...others } = useActivityCoin(coinKeyOf(key));
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    setIsRefreshing(true);
    const failed = [coin, ...Object.values(others)].filter(({ isFailed }) => isFailed);
    await Promise.all([activity, votes, ...failed].map((one) => one.refresh()));
    setIsRefreshing(false);
  };

  return {
    data: coin.data && activity.data && { coin: coin.data, activity: activity.data },
    isLoading: coin.isLoading || activity.isLoading,
    isFailed: coin.isFailed || activity.isFailed,
    isRefreshing,
    refresh,
  };
}
