import { useEffect, useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { EnumPeriod } from '@/core/enums';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';
import { useOnReturn } from '@/hooks/useOnReturn';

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

/** Whoever comes back later than that finds newer prices. */
const FRESH_MS = 60_000;

type History = { period: EnumPeriod; time: number; prices: TCoinsHistoricalPrices };

/** The prices of the coins over the period. A coin whose prices are on their way isn't in it, one that has none is. */
export function usePriceHistory(coins: readonly TCoinListItem[], period: EnumPeriod) {
  const coinsController = useController(CoinsController);
  const [history, setHistory] = useState<History>();
  const [visit, setVisit] = useState(0);
  const keys = coins.map(({ key }) => key).join();

  useOnReturn(() => history && Date.now() - history.time > FRESH_MS && setVisit(visit + 1));

  useEffect(() => {
    if (!keys) return;
    let isLatest = true;
    const keep = (prices?: TCoinsHistoricalPrices) => {
      if (!isLatest) return;
      const none = Object.fromEntries(keys.split(',').map((key) => [key, { prices: [] }]));
      setHistory((known) => ({
        period,
        // What failed is old at once.
        time: prices ? Date.now() : 0,
        prices: { ...none, ...(known?.period === period && known.prices), ...prices },
      }));
    };
    const timer = setTimeout(() => {
      coinsController.loadCoinsHistoricalPrices(keys.split(','), days[period] ?? 0).then(keep, () => keep());
    }, PATIENCE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [coinsController, keys, period, visit]);

  return history?.period === period ? history.prices : undefined;
}
