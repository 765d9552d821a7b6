import type { TNewsItem, TNewsPage } from '@/core/records';

import { createApp } from '../app';
import { newsSources } from '../data/news';

const app = createApp('no-web-app');

const get = async <Reply>(path: string): Promise<Reply> =>
  (await app.request(`http://localhost/api${path}`)).json();

const isRussian = ({ title }: TNewsItem) => /[а-я]/.test(title);

test.each([
  ['', [false, true]],
  ['&lang=ru', [true]],
  [`&sourceIds=${newsSources.find(({ lang }) => lang === 'ru')?.id}`, [true]],
])(
  'news of a coin %s come in the languages asked for, and open as they were listed',
  async (asked, expected) => {
    const { data } = await get<TNewsPage>(`/v0/news?coinKeys=bitcoin${asked}`);
    expect([...new Set(data.map(isRussian))].sort()).toEqual(expected);
    for (const { urlId, title } of data) {
      const opened = await get<{ data: TNewsItem }>(`/v0/news/${urlId}?lang=en`);
      expect(opened.data.title).toBe(title);
    }
  },
);
