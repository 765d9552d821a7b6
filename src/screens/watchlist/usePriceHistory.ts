import { useEffect, useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { EnumPeriod } from '@/core/enums';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';

/** While somebody looks through the periods or the lists, only the one on which they stay is asked for. */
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

type History = { period: EnumPeriod; prices: TCoinsHistoricalPrices };

/**
 * The prices of the coins over the period, asked for whenever the coins come anew. A coin whose prices are on their way
 * isn't in it, one that has none is.
 */
export function usePriceHistory(coins: readonly TCoinListItem[] | undefined, period: EnumPeriod) {
  const coinsController = useController(CoinsController);
  const [history, setHistory] = useState<History>();

  useEffect(() => {
    if (!coins?.length) return;
    const keys = coins.map(({ key }) => key);
    let isLatest = true;
    const keep = (prices?: TCoinsHistoricalPrices) => {
      if (!isLatest) return;
      const none = Object.fromEntries(keys.map((key) => [key, { prices: [] }]));
      setHistory((known) => ({
        period,
        prices: { ...none, ...(known?.period === period && known.prices), ...prices },
      }));
    };
    const timer = setTimeout(() => {
      coinsController.loadCoinsHistoricalPrices(keys, days[period] ?? 0).then(keep, () => keep());
    }, PATIENCE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [coinsController, coins, period]);

  return history?.period === period ? history.prices : undefined;
}
