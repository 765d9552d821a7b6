import type { TArticle } from '@/core/records';

import { pickInsights } from './pickInsights';

const article = (id: number): TArticle => ({
  id,
  slug: `${id}`,
  title: '',
  date: new Date(2026, 0, id).toISOString(),
  author: { name: '' },
});
const articles = [1, 2, 3, 4, 5].map(article);

test.each([
  [[], [5, 4, 3]],
  [[5], [4, 3, 2]],
  [
    [9, 4, 3],
    [4, 3, 5],
  ],
  [
    [9, 8, 7, 6, 2],
    [8, 7, 6, 2],
  ],
])('with %j featured, %j follow the first', (featured, shown) => {
  expect(pickInsights(featured.map(article), articles).map(({ id }) => id)).toEqual(shown);
});
