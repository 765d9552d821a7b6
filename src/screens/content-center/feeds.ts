import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import type { TArticle, TNewsPage } from '@/core/records';
import { useRContentCenterResources } from '@/core/store';
import { useCursorList } from '@/hooks/useCursorList';

export type NewsCursor = Pick<TNewsPage, 'cursorId' | 'cursorDate'>;

/** Where the page after this one begins. */
export const newsAfter = ({ cursorId, cursorDate }: TNewsPage): NewsCursor | undefined =>
  cursorId === null || cursorId === undefined ? undefined : { cursorId, cursorDate };

export const newestFirst = (articles: readonly TArticle[]) =>
  [...articles].sort((a, b) => new Date(b.date).getTime() - new Date(a.date).getTime());

/** The news of the chosen sources, with one tag or all of them. */
export function useNewsFeed(tag?: string) {
  const contentController = useController(ContentCenterController);
  const { selected } = useRContentCenterResources();
  return useCursorList(['news', { selected, tag }], async (cursor?: NewsCursor) => {
    const page = await contentController.getNews({ ...cursor, tag });
    return { items: page.data, next: newsAfter(page) };
  });
}

export function useArticlesFeed() {
  const contentController = useController(ContentCenterController);
  return useCursorList('articles', async (cursor?: number | string) => {
    const { data, nextCursor } = await contentController.getNewsArticles({ cursor });
    return { items: newestFirst(data), next: nextCursor };
  });
}
