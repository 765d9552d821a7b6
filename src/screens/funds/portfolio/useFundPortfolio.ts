import { useMarketSeries } from '@/components/market-widgets/useMarketSeries';
import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import type { EnumWidgetsPeriod } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

import { useFundDetail } from '../FundDetailContext';

/** Prices of a minute ago are old. */
const FRESH = { keepFor: 60_000 };

/** The coins that the fund invested in, what they were worth together, and those that moved most in the period. */
export function useFundPortfolio(period: EnumWidgetsPeriod) {
  const controller = useController(FundsController);
  const { id, slug } = useFundDetail().data;
  return {
    series: useMarketSeries({ fundId: id }, period),
    coins: useLoaded(['fund coins', id], () => controller.getFundsCoins(id), FRESH),
    movers: useLoaded(
      ['fund top-gainers-losers', slug, period],
      () => controller.getGainersLosersAnalytics(slug, period),
      FRESH,
    ),
  };
}
