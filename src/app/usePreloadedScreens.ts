import { useEffect } from 'react';

import { preloadCoinDetail } from '@/navigation/rootScreens';

export function usePreloadedScreens({ isWanted }: { isWanted: boolean }) {
  useEffect(() => {
    if (isWanted) preloadCoinDetail();
  }, [isWanted]);
}
