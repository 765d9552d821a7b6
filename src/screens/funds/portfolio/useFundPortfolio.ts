import { useMarketSeries } from '@/components/market-widgets/useMarketSeries';
import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import type { EnumWidgetsPeriod } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

import { useFundDetail } from '../FundDetailContext';

/** The coins that the fund invested in, what they were worth together, and those that moved most in the period. */
export function useFundPortfolio(period: EnumWidgetsPeriod) {
  const controller = useController(FundsController);
  const { id, slug } = useFundDetail().data;
  return {
    series: useMarketSeries({ fundId: id }, period),
    // Whoever looks at another period gets fresh prices with it.
    coins: useLoaded(['fund coins', id, period], () => controller.getFundsCoins(id)),
    movers: useLoaded(['fund top-gainers-losers', slug, period], () =>
      controller.getGainersLosersAnalytics(slug, period),
    ),
  };
}
