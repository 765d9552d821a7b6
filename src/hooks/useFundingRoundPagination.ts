import { useEffect, useState } from 'react';

import type { CursorPage } from './CursorList';
import { useCursorList } from './useCursorList';

interface FundingRoundRequests<Row> {
  /** One page of rows, and how many rows there are on all pages. */
  mainRequest: (page: { searchKeys?: string[]; skip: number }) => Promise<{ data: Row[]; total: number }>;
  /** The keys of the rows that a text finds; none also for a text that can't be searched for, such as blanks. */
  searchRequest: (search: { query: string }) => Promise<string[]>;
  /** All that the requests depend on, such as filters and sort: when it changes, the list starts anew. */
  mainRequestDependencies?: unknown;
  itemsPerPage?: number;
  /** How long the typing has to pause before the text is searched for, in milliseconds. */
  searchDelay?: number;
  /** How long the rows are good for whoever comes back to them, in milliseconds. */
  keepFor?: number;
}

/** Where a page begins, among all rows or those that a search has found. */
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

  // All keys that a search finds are sent at once: only then does the service sort their rows like the whole list.
  const loadRows = async ({ skip, searchKeys }: Place): Promise<CursorPage<Row, Place>> => {
    const { data, total } = await mainRequest({ searchKeys, skip });
    const end = skip + itemsPerPage;
    return { items: data, next: data.length && end < total ? { skip: end, searchKeys } : undefined };
  };

  const findRows = async (): Promise<CursorPage<Row, Place>> => {
    const searchKeys = await searchRequest({ query });
    return searchKeys.length ? loadRows({ skip: 0, searchKeys }) : { items: [] };
  };

  const list = useCursorList(
    isTyping ? undefined : ['rounds', query, mainRequestDependencies],
    (place?: Place) => (place || !query ? loadRows(place ?? { skip: 0 }) : findRows()),
    { keepFor },
  );
  // The placeholders are there while somebody types.
  return { ...list, isLoading: isTyping || list.isLoading, query, handleSearch: setText };
}
