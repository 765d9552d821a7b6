import { useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { storage } from '@/platform/storage';

import { readTrackPeriod, type TrackPeriod } from './trackPeriods';

const KEY = AsyncStorageKeys.FUND_INVEST_TRACK_PERIOD;

/** The period of the investment track. The device keeps the last choice for all funds; undefined until it is read. */
export function useTrackPeriod() {
  const [period, setPeriod] = useState<TrackPeriod>();

  useEffect(() => {
    const begin = (stored: string | null) => setPeriod((chosen) => chosen ?? readTrackPeriod(stored));
    storage.getItem(KEY).then(begin, () => begin(null));
  }, []);

  const choose = (chosen: TrackPeriod) => {
    setPeriod(chosen);
    quietly(() => storage.setItem(KEY, JSON.stringify(chosen)));
  };

  return [period, choose] as const;
}
