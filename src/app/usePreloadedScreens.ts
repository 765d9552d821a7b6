import { useEffect } from 'react';

import { preloadCoinDetail } from '@/navigation/rootScreens';
import { preloadMenu } from '@/navigation/tabs/lateMenu';

/** Loads what people open most, one after the other, so that it is there at the first tap. */
export function usePreloadedScreens({ isWanted }: { isWanted: boolean }) {
  useEffect(() => {
    if (!isWanted) return;
    preloadMenu()
      .then(preloadCoinDetail)
      .catch(() => {});
  }, [isWanted]);
}
