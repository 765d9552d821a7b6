import { useEffect, useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { EnumPeriod } from '@/core/enums';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';

/** Whoever looks through the periods or the lists asks only for the one that is kept. */
const PATIENCE_MS = 1000;

const days: Partial<Record<EnumPeriod, number>> = {
  '24H': 1,
  '7D': 7,
  '14D': 14,
  '30D': 30,
  '3M': 90,
  '6M': 180,
  '1Y': 365,
};

/** The prices of the coins over the period; nothing while they are on their way, an empty record when they failed. */
export function usePriceHistory(coins: readonly TCoinListItem[], period: EnumPeriod) {
  const coinsController = useController(CoinsController);
  const [history, setHistory] = useState<{ period: EnumPeriod; prices: TCoinsHistoricalPrices }>();
  const keys = coins.map(({ key }) => key).join();

  useEffect(() => {
    if (!keys) return;
    let isLatest = true;
    const keep = (prices: TCoinsHistoricalPrices = {}) => {
      if (isLatest) setHistory({ period, prices });
    };
    const timer = setTimeout(() => {
      coinsController.loadCoinsHistoricalPrices(keys.split(','), days[period] ?? 0).then(keep, () => keep());
    }, PATIENCE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [coinsController, keys, period]);

  return history?.period === period ? history.prices : undefined;
}
