import { useRef, useState } from 'react';
import useSWR, { useSWRConfig } from 'swr';

import type { LoadedRows } from '@/components/lists/Table';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TCoinListItem } from '@/core/records';
import { useOnReturn } from '@/hooks/useOnReturn';

import { keyOfPages, loadNextPage, type CoinListQuestion, type LoadedPages } from './coinPages';

/** The coins that the service finds, page by page. Each question keeps its own pages. */
export function useCoinPages(question: CoinListQuestion): LoadedRows<TCoinListItem> {
  const coinsController = useController(CoinsController);
  const { mutate: keep } = useSWRConfig();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  /** The pages whose next one is on its way. */
  const followed = useRef<LoadedPages>(undefined);
  const key = keyOfPages(question);

  const { data, error, isLoading, mutate } = useSWR<LoadedPages, Error>(
    key,
    () => loadNextPage(coinsController, question),
    // Comparing thousands of coins field by field would hold up the scrolling.
    { revalidateIfStale: false, compare: Object.is },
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
    if (!data || isRefreshing || followed.current === data || data.total <= data.coins.length) return;
    followed.current = data;
    const patience = setTimeout(() => setIsLoadingMore(followed.current !== undefined), PATIENCE_MS);

    const pages = await loadNextPage(coinsController, question, data).catch(() => undefined);
    clearTimeout(patience);
    // Since then the list may have been refreshed, or another one may go on.
    if (followed.current !== data) return;
    followed.current = undefined;
    setIsLoadingMore(false);
    if (pages) await keep<LoadedPages>(key, pages, { revalidate: false });
  };

  return {
    data: data?.coins,
    isLoading,
    isFailed,
    isRefreshing,
    isLoadingMore,
    refresh,
    loadMore,
  };
}

/** A page that comes sooner needs no skeleton, which would cost a flying list a frame to draw and one to take away. */
const PATIENCE_MS = 150;
