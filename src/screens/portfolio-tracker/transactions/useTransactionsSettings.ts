import { useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { storage } from '@/platform/storage';

export type TPortfolioTrackerTransactionsSettings = { isHideUnknownTokens: boolean; isHideSmallTXs: boolean };

/** What the list leaves out, as the device keeps it. */
export function useTransactionsSettings() {
  const [settings, setSettings] = useState<TPortfolioTrackerTransactionsSettings>({
    isHideUnknownTokens: true,
    isHideSmallTXs: true,
  });

  useEffect(() => {
    quietly(async () => {
      const stored = readSettings(
        await storage.getItem(AsyncStorageKeys.PORTFOLIO_TRACKER_TRANSACTIONS_SETTINGS),
      );
      if (stored) setSettings(stored);
    });
  }, []);

  const onChangeSettings = (changed: TPortfolioTrackerTransactionsSettings) => {
    setSettings(changed);
    quietly(() =>
      storage.setItem(AsyncStorageKeys.PORTFOLIO_TRACKER_TRANSACTIONS_SETTINGS, JSON.stringify(changed)),
    );
  };

  return { settings, onChangeSettings };
}

/** A setting that isn't there counts as off; a text that can't be read counts as none. */
function readSettings(text: string | null): TPortfolioTrackerTransactionsSettings | undefined {
  const stored: unknown = text && JSON.parse(text);
  if (typeof stored !== 'object' || stored === null) return undefined;
  const isOn = (name: keyof TPortfolioTrackerTransactionsSettings) => Reflect.get(stored, name) === true;
  return { isHideUnknownTokens: isOn('isHideUnknownTokens'), isHideSmallTXs: isOn('isHideSmallTXs') };
}
