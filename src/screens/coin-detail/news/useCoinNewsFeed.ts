import type { TNewsPage } from '@/core/records';
import { useCursorList } from '@/hooks/useCursorList';

import { useCoinDetail } from '../CoinDetailContext';
import { useAskCoinNews } from './useAskCoinNews';

type Cursor = Pick<TNewsPage, 'cursorId' | 'cursorDate'>;

/** Coins of which less is written have no second page. */
const FEWEST_FOR_MORE = 9;

/** All news about the coin, the latest first. */
export function useCoinNewsFeed() {
  const { key = '' } = useCoinDetail();
  const ask = useAskCoinNews();

  return useCursorList(key ? ['coin-news', key] : undefined, async (cursor?: Cursor) => {
    const { data, cursorId, cursorDate } = await ask(key, { ...cursor });
    const hasNext = cursorId && (cursor || data.length >= FEWEST_FOR_MORE);
    return { items: data, next: hasNext ? { cursorId, cursorDate } : undefined };
  });
}
