import { useEffect, useState } from 'react';

import { useCursorList } from './useCursorList';

const MOST_SEARCH_KEYS = 20;

export interface FundingRoundRequests<Row> {
  /** One page of rows, and how many rows there are on all pages. */
  mainRequest: (page: { searchKeys?: string[]; skip: number }) => Promise<{ data: Row[]; total: number }>;
  /** The keys of the rows that a text finds; none also for a text that can't be searched for, such as blanks. */
  searchRequest: (search: { query: string }) => Promise<string[]>;
  /** All that the requests depend on, such as filters and sort: another content starts the list anew. */
  mainRequestDependencies?: unknown;
  itemsPerPage?: number;
  /** How long the typing has to pause before the text is searched for, in milliseconds. */
  searchDelay?: number;
  /** How long the rows are good for whoever comes back to them, in milliseconds. */
  keepFor?: number;
}

/** Where a page begins, among the rows that the search has found. */
type Place = { skip: number; searchKeys?: string[] };

/** A list that the service delivers page by page, narrowed by its search once somebody has stopped typing. */
export function useFundingRoundPagination<Row>({
  mainRequest,
  searchRequest,
  mainRequestDependencies,
  itemsPerPage = 50,
  searchDelay = 1500,
  keepFor,
}: FundingRoundRequests<Row>) {
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  const isTyping = text !== query;
  useEffect(() => {
    const timer = setTimeout(() => setQuery(text), searchDelay);
    return () => clearTimeout(timer);
  }, [text, searchDelay]);

  const findFirst = async (): Promise<Place> => {
    if (!query) return { skip: 0 };
    const keys = await searchRequest({ query });
    return { skip: 0, searchKeys: keys.slice(0, MOST_SEARCH_KEYS) };
  };

  const list = useCursorList(
    isTyping ? undefined : ['rounds', query, mainRequestDependencies],
    async (place?: Place) => {
      const { skip, searchKeys } = place ?? (await findFirst());
      if (searchKeys && !searchKeys.length) return { items: [] };

      const { data, total } = await mainRequest({ searchKeys, skip });
      const next = skip + itemsPerPage;
      return { items: data, next: data.length && next < total ? { skip: next, searchKeys } : undefined };
    },
    { keepFor },
  );
  // The placeholders are there while somebody types.
  return { ...list, isLoading: isTyping || list.isLoading, query, handleSearch: setText };
}
