import { useEffect, useState } from 'react';

import { foldCase, getCoinsResult, prepareCoinSearch } from '@/core/search';
import { whenCalm } from '@/platform/calm';

import { useCompactCoins } from './useCompactCoins';
import { useSearchInput } from './useSearchInput';

const MOST_HITS = 50;

/** The search of the coin pickers, over the compact list of the whole market. */
export function useSearched({ amountDefaultCoins = 100 }: { amountDefaultCoins?: number } = {}) {
  const { data, isLoading, isFailed, isRefreshing, refresh } = useCompactCoins();
  const { query, isPending, input } = useSearchInput();

  // Hits stay in their places while the picker is open, even when the list is loaded anew.
  const [searchedCoins, setSearchedCoins] = useState(data);
  if (!searchedCoins?.length && data?.length) setSearchedCoins(data);

  // If somebody types before that, the search prepares the coins itself.
  useEffect(() => {
    if (searchedCoins) whenCalm().then(() => prepareCoinSearch(searchedCoins));
  }, [searchedCoins]);

  const defaultCoins = data?.slice(0, amountDefaultCoins) ?? [];

  return {
    /** The largest ones before anything is searched for; blanks are no search. */
    coins: input.value.trim()
      ? getCoinsResult(foldCase(query.trim()), searchedCoins, MOST_HITS)
      : defaultCoins,
    hasCoins: defaultCoins.length > 0,
    isLoading: isPending || isLoading,
    isFailed: isFailed && !data,
    isRefreshing,
    refresh,
    input,
  };
}
