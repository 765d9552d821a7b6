import { actionSetAppLanguage, store } from '@/core/store';

import { Container } from './container';
import { ContentCenterController } from './ContentCenterController';
import { startLocalService } from './testing/localService';

let service: Awaited<ReturnType<typeof startLocalService>>;
let content: ContentCenterController;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(() => {
  content = new Container().get(ContentCenterController);
  store.dispatch(actionSetAppLanguage('en'));
  service.sent.length = 0;
});

const source = (id: number, lang: string, isSelectedByDefault: boolean) => ({
  id,
  name: `Source ${id}`,
  lang,
  isSelectedByDefault,
});
const selected = () => store.getState().contentCenter.news.resources.selected;

test("the user's choice of news sources lasts until the language changes", async () => {
  const english = { data: [source(1, 'en', false), source(2, 'en', true)] };
  service.answer('GET v0/news-sources', 200, english);
  await content.getNewsResources();
  expect(selected()).toEqual([2]);

  content.setNewsResourcesSelected([]);
  service.answer('GET v0/news-sources', 200, english);
  await content.getNewsResources();
  expect(selected()).toEqual([]);

  const late = service.hold('GET v0/news-sources');
  const loading = content.getNewsResources().catch(() => {});
  await late.arrived;
  store.dispatch(actionSetAppLanguage('ru'));
  late.letGo();
  await loading;
  expect(selected()).toBeUndefined();
});

test('news are asked for in the language of the app, in a given one, or in all', async () => {
  const page = { data: [], cursorId: null };
  for (const question of [{}, { locale: 'ru', limit: 3 }, { locale: '' }]) {
    service.answer('GET v0/news', 200, page);
    expect(await content.getNews(question)).toEqual(page);
  }
  expect(service.sent.map(({ call }) => call)).toEqual([
    'GET v0/news?limit=10&lang=en&withFullContent=false',
    'GET v0/news?limit=3&lang=ru&withFullContent=false',
    'GET v0/news?limit=10&withFullContent=false',
  ]);
});

test('a page of exclusive articles is empty and still has a next one', async () => {
  service.answer('GET v0/articles', 200, { data: [{ id: 1, exclusive: true }], nextCursor: 'b' });
  expect(await content.getNewsArticles()).toEqual({ data: [], nextCursor: 'b' });
});
