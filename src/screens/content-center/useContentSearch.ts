import { useEffect, useState } from 'react';

import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import type { TArticle, TNewsItem } from '@/core/records';
import { useRContentCenterResources } from '@/core/store';
import { useCursorList } from '@/hooks/useCursorList';

import { newestFirst, newsAfter, type NewsCursor } from './feeds';

const PAUSE_MS = 2500;

/** Where each kind goes on; a kind that has ended or failed has no place. */
type SearchCursor = { articles?: number | string; news?: NewsCursor };

/** Articles and news that hold a text, asked for when the typing pauses. */
export function useContentSearch() {
  const contentController = useController(ContentCenterController);
  const { selected } = useRContentCenterResources();
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setSearch(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  const isPaused = text === search && text.trim() !== '';
  const found = useCursorList(
    isPaused ? ['content-search', search, selected] : undefined,
    async (cursor?: SearchCursor) => {
      const query = { search: search.trim() };
      const [articles, news] = await Promise.allSettled([
        !cursor || cursor.articles !== undefined
          ? contentController.getNewsArticles({ ...query, cursor: cursor?.articles })
          : undefined,
        !cursor || cursor.news ? contentController.getNews({ ...query, ...cursor?.news }) : undefined,
      ]);
      const articlesPage = articles.status === 'fulfilled' ? articles.value : undefined;
      const newsPage = news.status === 'fulfilled' ? news.value : undefined;
      const items: (TArticle | TNewsItem)[] = [
        ...newestFirst(articlesPage?.data ?? []),
        ...(newsPage?.data ?? []),
      ];
      // Nothing found by one kind is no answer while the other one failed.
      if (!items.length && [articles, news].some(({ status }) => status === 'rejected'))
        throw new Error('The search could not be finished');

      const next: SearchCursor = {
        articles: articlesPage?.nextCursor,
        news: newsPage && newsAfter(newsPage),
      };
      return { items, next: next.articles === undefined && !next.news ? undefined : next };
    },
  );
  // The placeholders are there while somebody types.
  const isTyping = text.trim() !== '' && text !== search;
  return { text, setText, found: isTyping ? { ...found, data: undefined, isLoading: true } : found };
}
