import { useRef, useState } from 'react';
import useSWR, { useSWRConfig } from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TCoinListItem, TCoinsListPage, TCoinsListQuery } from '@/core/records';

import { readList } from './readList';

/** What the pages have in common. */
export type CoinListQuestion = Pick<TCoinsListQuery, 'mode' | 'orderBy' | 'orderDirection' | 'period'> &
  Record<string, string | number | undefined>;

type LoadedPages = { coins: TCoinListItem[]; pageCount: number; total: number };

const PAGE_SIZE = 50;

/** The coins that the service finds, page by page. Each question keeps its own pages. */
export function useCoinPages(question: CoinListQuestion) {
  const coinsController = useController(CoinsController);
  const { mutate: keep } = useSWRConfig();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  /** The pages whose next one is on its way. */
  const followed = useRef<LoadedPages>(undefined);
  const key = ['mobile/v1/coins', question];

  const loadPage = async (page: number) =>
    readPage(await coinsController.fetchCoinsList({ ...question, page, count: PAGE_SIZE }));

  const { data, error, isLoading, mutate } = useSWR<LoadedPages, Error>(
    key,
    async () => ({ ...(await loadPage(1)), pageCount: 1 }),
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
    setIsLoadingMore(true);

    const pageCount = data.pageCount + 1;
    const page = await loadPage(pageCount).catch(() => undefined);
    // Since then the list may have been refreshed, or another one may go on.
    if (followed.current !== data) return;
    followed.current = undefined;
    setIsLoadingMore(false);
    if (!page) return;
    const coins = [...data.coins, ...page.coins];
    await keep<LoadedPages>(key, { coins, pageCount, total: page.total }, { revalidate: false });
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

const NO_COINS: TCoinListItem[] = [];

const readPage = ({ data, meta }: TCoinsListPage) => ({
  coins: readList(data),
  total: meta?.count ?? data.length,
});
