import { useEffect, useState } from 'react';

import type { CursorPage } from './CursorList';
import { useCursorList } from './useCursorList';

/** The service takes so many at once. */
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

/** Where a page begins. */
type Place = {
  skip: number;
  /** Of the rows that a search has found: those that the list still lacks. */
  keys?: readonly string[];
  /** They are picked out of all rows, page by page. */
  isPicked?: boolean;
};

/** A list that the service delivers page by page, narrowed by its search once somebody has stopped typing. */
export function useFundingRoundPagination<Row extends { key: string }>({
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

  const loadRows = async (place: Place) => {
    const { skip, keys, isPicked } = place;
    const searchKeys = isPicked ? undefined : keys?.slice(0, MOST_SEARCH_KEYS);
    const { data, total } = await mainRequest({ searchKeys, skip });
    const end = skip + itemsPerPage;
    return {
      items: isPicked ? data.filter(({ key }) => keys?.includes(key)) : data,
      next: data.length && end < total ? { ...place, skip: end } : placeOfNextKeys(place),
      total,
    };
  };

  const findRows = async (): Promise<CursorPage<Row, Place>> => {
    const keys = await searchRequest({ query });
    if (!keys.length) return { items: [] };
    if (keys.length > MOST_SEARCH_KEYS) {
      // A letter finds thousands, of which a filter may leave none. Then its rows are gone through sooner than they.
      const picked = await loadRows({ skip: 0, keys, isPicked: true });
      if (picked.total / itemsPerPage < keys.length / MOST_SEARCH_KEYS) return picked;
    }
    return loadRows({ skip: 0, keys });
  };

  const list = useCursorList(
    isTyping ? undefined : ['rounds', query, mainRequestDependencies],
    (place?: Place) => (place || !query ? loadRows(place ?? { skip: 0 }) : findRows()),
    { keepFor },
  );
  // The placeholders are there while somebody types.
  return { ...list, isLoading: isTyping || list.isLoading, query, handleSearch: setText };
}

function placeOfNextKeys({ keys = [], isPicked }: Place): Place | undefined {
  const isMissing = !isPicked && keys.length > MOST_SEARCH_KEYS;
  return isMissing ? { skip: 0, keys: keys.slice(MOST_SEARCH_KEYS) } : undefined;
}
