import { useEffect, useState, useSyncExternalStore } from 'react';

import { PagedList, type PagedListRequests } from './PagedList';

/**
 * A list that the service delivers page by page, with a search. It starts anew whenever `mainRequest` or
 * `mainRequestDependencies` is another one, so make the request anew only when what it asks for has changed.
 */
export function useFundingRoundPagination<Row>({
  mainRequest,
  searchRequest,
  mainRequestDependencies,
  itemsPerPage,
}: PagedListRequests<Row> & { mainRequestDependencies?: unknown }) {
  const [list] = useState(() => new PagedList<Row>());
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  useEffect(() => {
    list.setRequests({ mainRequest, searchRequest, itemsPerPage });
  }, [list, mainRequest, searchRequest, itemsPerPage]);

  useEffect(() => {
    list.reload();
    return list.close;
  }, [list, mainRequest, mainRequestDependencies]);

  const { handleSearch, onEndReached, onRefresh } = list;
  return { ...state, handleSearch, onEndReached, onRefresh };
}
