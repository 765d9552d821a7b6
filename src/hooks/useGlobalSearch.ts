import { useEffect } from 'react';
import useSWR from 'swr';

import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { prepareGlobalSearch, searchGlobally } from '@/core/search';

import { useSearchInput } from './useSearchInput';

/** The search over coins, sales, launchpads, funds, categories and tags. */
export function useGlobalSearch() {
  const globalSearchController = useController(GlobalSearchController);
  const { data, error, isLoading } = useSWR(
    { path: 'search' },
    () => globalSearchController.getGlobalSearchData(),
    { dedupingInterval: DedupingIntervals.EXTRA_LONG },
  );
  const { query, isPending, input } = useSearchInput();

  useEffect(() => {
    if (data) prepareGlobalSearch(data);
  }, [data]);

  return {
    result: searchGlobally(query, data),
    defaultCoins: data?.coins ?? [],
    isLoading: isPending || (isLoading && !error),
    input,
  };
}
