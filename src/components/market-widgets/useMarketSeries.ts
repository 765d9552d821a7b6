import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import type { EnumWidgetsPeriod } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

type Coins = { fundId: number } | { idoPlatformId: number };

/** What all coins of a fund or of a launchpad were worth together, hour by hour. */
export function useMarketSeries(coins: Coins | undefined, period: EnumWidgetsPeriod) {
  const controller = useController(FundsController);
  const query = coins && { ...coins, period };

  return useLoaded(query && ['analytics/coins-group-market-cap-and-volume', query], async () =>
    query ? controller.getHistoricalTradingData(query) : [],
  );
}
