import {
  useAppSelector,
  useGetRPortfolioTrackerList,
  useGetRPriceAlertData,
  useGetRWatchListData,
  useGetRWatchListIsFirstLoaded,
} from '@/core/store';

import type { OwnedKinds } from './nudges';

/** What the signed-in user has already made. */
export function useOwnedKinds(): OwnedKinds {
  const trackers = useGetRPortfolioTrackerList();
  const manuals = useAppSelector(({ portfolio }) => portfolio.manual.list);
  const watchlists = useGetRWatchListData();
  const hasWatchlistsLoaded = useGetRWatchListIsFirstLoaded();
  const alerts = useGetRPriceAlertData();

  return {
    portfolio: hasAny(trackers) || hasAny(manuals) || (trackers && manuals ? false : undefined),
    watchlist: hasWatchlistsLoaded ? hasAny(watchlists) : undefined,
    priceAlerts: hasAny(alerts),
  };
}

const hasAny = (list: readonly unknown[] | undefined) => list && list.length > 0;
