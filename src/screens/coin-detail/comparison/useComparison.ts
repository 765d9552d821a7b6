import { useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { tellFailure } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import type { EnumPeriod } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TCoinDetail } from '@/core/records';

import { NO_LINE, toLineSeries, type LineSeries } from '../chart/chartSeries';
import { getDateForChartRequest } from '../chart/getDateForChartRequest';
import { useChartLoad } from '../chart/useChartLoad';
import { fillEmptyDates } from './fillEmptyDates';

/** The first or the second of the two coins. */
export type Side = 0 | 1;

/** Two coins, their records and their lines over one period. */
export function useComparison(coin: TCoinDetail) {
  const coinsController = useController(CoinsController);
  const [keys, setKeys] = useState<[string, string]>([
    coin.key,
    coin.key === 'bitcoin' ? 'ethereum' : 'bitcoin',
  ]);
  const [period, setPeriod] = useState<EnumPeriod>('24H');
  const [coins, setCoins] = useState<Record<string, TCoinDetail>>({ [coin.key]: coin });
  const [lines, setLines] = useState<Record<string, LineSeries>>({});
  /** The two whose records could not be loaded. */
  const [missing, setMissing] = useState<readonly string[]>();

  const loadCoins = async () => {
    const records = Promise.all(keys.map((key) => coinsController.getCoinDetail(key)));
    const [first, second] = await records.catch((error) => {
      setMissing(keys);
      throw error;
    });
    if (first && second) setCoins((known) => ({ ...known, [keys[0]]: first, [keys[1]]: second }));
    setMissing(undefined);
  };

  const { isLoading, isFailed, retry } = useChartLoad({
    question: [...keys, period],
    load: async () => {
      // They are asked for again after the lines.
      setMissing(undefined);
      const fromTs = getDateForChartRequest(period).dateFrom?.getTime();
      const [first, second] = await Promise.all(
        keys.map(async (coinKey) =>
          toLineSeries(await coinsController.getCoinsChartHistoryMobile({ coinKey, fromTs })),
        ),
      );
      return { first: first ?? NO_LINE, second: second ?? NO_LINE };
    },
    onLoaded: ({ first, second }) => {
      setLines({ [keys[0]]: fillEmptyDates(first, second), [keys[1]]: fillEmptyDates(second, first) });
      loadCoins().catch((error) => tellFailure(error));
    },
    onFailed: (error) => {
      tellFailure(error);
      // If the coins can't be loaded either, the person has just been told why.
      quietly(loadCoins);
    },
  });

  const sideOf = (side: Side) => ({
    key: keys[side],
    coin: coins[keys[side]],
    line: lines[keys[side]] ?? NO_LINE,
  });

  return {
    sides: [sideOf(0), sideOf(1)] as const,
    period,
    isLoading,
    isFailed,
    retry,
    lacksCoins: missing === keys,
    retryCoins: () => quietly(loadCoins),
    choosePeriod: (chosen: EnumPeriod) => (chosen === period ? retry() : setPeriod(chosen)),
    chooseCoin: (side: Side, key: string) => setKeys(side ? [keys[0], key] : [key, keys[1]]),
  };
}
