import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { useGetRAppSchemaIsDark } from '@/core/store';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useNow } from '@/hooks/useNow';

import { useCoinDetail } from '../CoinDetailContext';
import { prepareForVestingContext, type TVestingViewModel } from './vestingModel';

/** The coin's schedule, loaded once for the tab and the screens that it opens. */
export function useVesting(): Loaded<TVestingViewModel> {
  const controller = useController(CoinDetailController);
  const { key = '', data: coin } = useCoinDetail();
  const isDarkTheme = useGetRAppSchemaIsDark();
  const now = useNow('day');

  const vesting = useLoaded(
    key ? ['vesting', key] : undefined,
    async () => {
      const { data } = await controller.getVestingByCoinKey(key);
      const isWhole = data.vesting && data.allocations.every(({ batches }) => Array.isArray(batches));
      if (!isWhole) throw new Error('The reply is no schedule');
      return data;
    },
    // As fresh as the coin itself: its prices value the schedule.
    { keepFor: 5000 },
  );
  const model =
    coin && vesting.data && prepareForVestingContext({ coin, vestingInfo: vesting.data, isDarkTheme, now });
  // A coin without a known supply has an answer, and no model.
  return { ...vesting, isLoading: !vesting.data && !vesting.isFailed, data: model };
}
