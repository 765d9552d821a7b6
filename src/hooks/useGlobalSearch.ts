import { useEffect } from 'react';

import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { prepareGlobalSearch, searchGlobally } from '@/core/search';
import { whenCalm } from '@/platform/calm';

import { useLoaded } from './useLoaded';
import { useSearchInput } from './useSearchInput';

/** The search over coins, sales, launchpads, funds, categories and tags. */
export function useGlobalSearch() {
  const globalSearchController = useController(GlobalSearchController);
  const { data, isLoading, isFailed, isRefreshing, refresh } = useLoaded(
    'search',
    () => globalSearchController.getGlobalSearchData(),
    { keepFor: DedupingIntervals.EXTRA_LONG },
  );
  const { query, isPending, input } = useSearchInput();

  // If somebody types before that, the search prepares the index itself.
  useEffect(() => {
    if (data) whenCalm().then(() => prepareGlobalSearch(data));
  }, [data]);

  return {
    result: searchGlobally(query, data),
    defaultCoins: data?.coins ?? [],
    isLoading: isPending || isLoading,
    isFailed: isFailed && !data,
    isRefreshing,
    refresh,
    input,
  };
}
