import type { TArticle } from '@/core/records';

import { newestFirst } from './feeds';

export const INSIGHTS_SHOWN = 3;

/** Under the large first article: the other featured ones, filled up with the newest of the rest. */
export function pickInsights(featured: readonly TArticle[], articles: readonly TArticle[]) {
  const others = newestFirst(articles.filter(({ id }) => !featured.some((article) => article.id === id)));
  const rest = featured.slice(1);
  return [...rest, ...others.slice(0, Math.max(0, INSIGHTS_SHOWN - rest.length))];
}
