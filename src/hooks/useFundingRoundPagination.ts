import { useEffect, useState, useSyncExternalStore } from 'react';

import { PagedList, type PagedListRequests } from './PagedList';
import { useAskAgain } from './useAskAgain';
import { useQuestion } from './useQuestion';

/**
 * A list that the service delivers page by page, with a search. It starts anew when `mainRequestDependencies` hold
 * something else than before, and with another language or server.
 */
export function useFundingRoundPagination<Row>({
  mainRequest,
  searchRequest,
  mainRequestDependencies,
  itemsPerPage,
}: PagedListRequests<Row> & { mainRequestDependencies?: unknown }) {
  const asked = useQuestion(['rounds', mainRequestDependencies]);
  const [list] = useState(() => new PagedList<Row>());
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  useEffect(() => {
    list.setRequests({ mainRequest, searchRequest, itemsPerPage });
  }, [list, mainRequest, searchRequest, itemsPerPage]);

  useEffect(() => {
    list.reload();
    return list.close;
  }, [list, asked]);
  useAskAgain(state.isFailed && !state.data.length && !state.isLoading, list.reload);

  const { handleSearch, onEndReached, onRefresh } = list;
  return { ...state, handleSearch, onEndReached, onRefresh, refresh: onRefresh };
}
