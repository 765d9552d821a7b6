import { useRef, useState } from 'react';
import useSWR, { useSWRConfig } from 'swr';

import { takeTurn } from '@/components/lists/takeTurn';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TCoinListItem } from '@/core/records';

import { keyOfPages, loadNextPage, type CoinListQuestion, type LoadedPages } from './coinPages';

/** The coins that the service finds, page by page. Each question keeps its own pages. */
export function useCoinPages(question: CoinListQuestion) {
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
    await waitForTurn();
    // Since then the list may have been refreshed, or another one may go on.
    if (followed.current !== data) return;
    followed.current = undefined;
    setIsLoadingMore(false);
    if (pages) await keep<LoadedPages>(key, pages, { revalidate: false });
  };

  return {
    coins: data?.coins ?? NO_COINS,
    isLoading,
    isFailed: !data && error !== undefined,
    isRefreshing,
    isLoadingMore,
    refresh,
    loadMore,
  };
}

/** What follows shares its frames with no row of the flying list. */
const waitForTurn = () =>
  new Promise<void>((resolve) =>
    takeTurn(() => {
      resolve();
      return 2;
    }),
  );

/** A page that comes sooner needs no skeleton, which would cost a flying list a frame to draw and one to take away. */
const PATIENCE_MS = 150;

const NO_COINS: TCoinListItem[] = [];
