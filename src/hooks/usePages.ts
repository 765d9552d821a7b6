import { useRef, useState } from 'react';
import useSWR, { useSWRConfig } from 'swr';

import { useOnReturn } from './useOnReturn';
import { useQuestion, type Question } from './useQuestion';

/** One page of rows, and how many rows there are on all pages. */
export type Page<Row> = { rows: Row[]; total: number };

export type Pages<Row> = Page<Row> & { pageCount: number; received: number };

export interface PagedRows<Row> {
  /** Pages are counted from 0. */
  loadPage: (page: number) => Promise<Page<Row>>;
  /** Rows move while they are paged through: what has come before is left out of later pages. */
  idOf: (row: Row) => string | number;
}

/** Rows that the service finds, page by page. Each question keeps its own, and shows them at once when it comes back. */
export function usePages<Row>(question: Question | undefined, paged: PagedRows<Row>) {
  const asked = useQuestion(question);
  const { mutate: keep } = useSWRConfig();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  /** The pages whose next one is on its way. */
  const followed = useRef<Pages<Row>>(undefined);

  const { data, error, isLoading, mutate } = useSWR<Pages<Row>, Error>(
    asked ?? null,
    () => loadNextPage(paged),
    {
      revalidateIfStale: false,
      // Comparing thousands of rows field by field would hold up the scrolling.
      compare: Object.is,
    },
  );
  const isFailed = error !== undefined;
  useOnReturn(() => isFailed && !isLoading && mutate());

  const refresh = async () => {
    followed.current = undefined;
    setIsLoadingMore(false);
    setIsRefreshing(true);
    await mutate();
    setIsRefreshing(false);
  };

  const loadMore = async () => {
    if (!data || isRefreshing || followed.current === data || data.total <= data.received) return;
    followed.current = data;
    const patience = setTimeout(() => setIsLoadingMore(followed.current !== undefined), PATIENCE_MS);

    const pages = await loadNextPage(paged, data).catch(() => undefined);
    clearTimeout(patience);
    // Since then the list may have been refreshed, or another one may go on.
    if (followed.current !== data) return;
    followed.current = undefined;
    setIsLoadingMore(false);
    if (pages) await keep<Pages<Row>>(asked, pages, { revalidate: false });
  };

  return { data: data?.rows, isLoading, isFailed, isRefreshing, refresh, isLoadingMore, loadMore };
}

/** The pages that are there and the one after them; without any, the first page. */
export async function loadNextPage<Row>(
  { loadPage, idOf }: PagedRows<Row>,
  known?: Pages<Row>,
): Promise<Pages<Row>> {
  const { rows = [], pageCount = 0, received = 0 } = known ?? {};
  const page = await loadPage(pageCount);
  const ids = new Set(rows.map(idOf));
  return {
    rows: [...rows, ...page.rows.filter((row) => !ids.has(idOf(row)))],
    pageCount: pageCount + 1,
    received: received + page.rows.length,
    // An empty page is the last one, whatever the service counts.
    total: page.rows.length ? page.total : 0,
  };
}

/** A page that comes sooner needs no skeleton, which would cost a flying list a frame to draw and one to take away. */
const PATIENCE_MS = 150;
