import { useEffect, useState } from 'react';

import { AsyncStorageKeys, EnumWatchListDisplayMethods } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { storage } from '@/platform/storage';

const methods = Object.values(EnumWatchListDisplayMethods);

/** How the coins are drawn. The device remembers the choice; a word that it doesn't know counts as none. */
export function useDisplayMethod() {
  const [method, setMethod] = useState<EnumWatchListDisplayMethods>(EnumWatchListDisplayMethods.table);

  useEffect(() => {
    quietly(async () => {
      const stored = await storage.getItem(AsyncStorageKeys.WATCHLIST_DISPLAY_METHOD);
      const known = methods.find((one) => one === stored);
      if (known) setMethod(known);
    });
  }, []);

  const choose = (chosen: EnumWatchListDisplayMethods) => {
    setMethod(chosen);
    quietly(() => storage.setItem(AsyncStorageKeys.WATCHLIST_DISPLAY_METHOD, chosen));
  };
  return [method, choose] as const;
}
