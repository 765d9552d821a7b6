import { NoReply } from '@/api';

import { CursorList, type CursorListOptions, type CursorPage, type Pages } from './CursorList';
import { scrollTo as scroll } from './testing/reachEnd';

type Page = CursorPage<string, number>;

const SCREEN = 600;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A list whose replies the test gives when it wants to. */
function openList(options?: CursorListOptions<string, number>) {
  const requests: { cursor?: number; reply: (page: Page) => void; fail: () => void }[] = [];
  const list = new CursorList<string, number>(options);
  list.setLoadPage(
    (cursor) =>
      new Promise((resolve, reject) => {
        requests.push({ cursor, reply: resolve, fail: () => reject(new Error('No luck')) });
      }),
  );
  list.open('news');

  const { listProps } = list;
  const answer = async (position: number, page?: Page) => {
    if (page) requests[position]?.reply(page);
    else requests[position]?.fail();
    await jest.advanceTimersByTimeAsync(0);
  };
  const rest = () => jest.advanceTimersByTimeAsync(250);
  const scrollTo = (y: number) => scroll(list, y);
  const fill = (height: number) => {
    listProps.onLayout({ nativeEvent: { layout: { height: SCREEN } } });
    listProps.onContentSizeChange(390, height);
  };
  const cursors = () => requests.map(({ cursor }) => cursor);
  return { list, listProps, answer, rest, scrollTo, fill, cursors };
}

test('pages follow each other with a pause, up to the last one', async () => {
  const { list, listProps, answer, rest, scrollTo, cursors } = openList();
  expect(list.getState()).toMatchObject({ isLoading: true, data: undefined });
  await answer(0, { items: ['a'], next: 1 });
  expect(list.getState()).toMatchObject({ isLoading: false, data: ['a'] });

  scrollTo(SCREEN);
  listProps.onEndReached();
  listProps.onEndReached();
  expect(list.getState().isLoadingMore).toBe(false);
  await jest.advanceTimersByTimeAsync(150);
  expect(list.getState().isLoadingMore).toBe(true);
  await answer(1, { items: ['b'], next: 2 });
  expect(list.getState()).toMatchObject({ data: ['a', 'b'], isLoadingMore: false });
  listProps.onEndReached();
  expect(cursors()).toEqual([undefined, 1]);
  await rest();
  expect(cursors()).toEqual([undefined, 1, 2]);
  await answer(2, { items: ['c'] });
  listProps.onEndReached();
  await rest();
  expect(cursors()).toHaveLength(3);
  expect(list.getState()).toMatchObject({ data: ['a', 'b', 'c'], isLoadingMore: false });
});

test('an end reported early waits for the first scroll, unless the page leaves room on the screen', async () => {
  const scrolled = openList();
  await scrolled.answer(0, { items: ['a'], next: 1 });
  scrolled.fill(SCREEN + 1);
  scrolled.listProps.onEndReached();
  expect(scrolled.cursors()).toHaveLength(1);
  scrolled.scrollTo(1);
  expect(scrolled.cursors()).toHaveLength(2);

  const short = openList();
  await short.answer(0, { items: ['a'], next: 1 });
  short.listProps.onEndReached();
  expect(short.cursors()).toHaveLength(1);
  short.fill(SCREEN);
  expect(short.cursors()).toHaveLength(2);
});

test('a list that another screen covers asks for nothing until it is seen again', async () => {
  const { list, listProps, answer, rest, scrollTo, fill, cursors } = openList();
  await answer(0, { items: ['a'], next: 1 });
  scrollTo(1);
  list.setCovered(true);
  // In a browser a hidden list has no height, so its end seems to be reached.
  listProps.onLayout({ nativeEvent: { layout: { height: 0 } } });
  listProps.onContentSizeChange(0, 0);
  listProps.onEndReached();
  list.askAgain();
  expect(cursors()).toHaveLength(1);
  list.setCovered(false);
  expect(cursors()).toHaveLength(1);
  fill(SCREEN);
  expect(cursors()).toHaveLength(2);
  await answer(1);
  await rest();

  list.setCovered(true);
  list.open('older news');
  list.open('oldest news');
  expect(list.getState()).toMatchObject({ data: undefined, isLoading: true });
  expect(cursors()).toHaveLength(2);
  list.setCovered(false);
  expect(cursors()).toEqual([undefined, 1, undefined]);
});

test('one lost reply is asked for again, quietly, while somebody waits for it', async () => {
  const list = new CursorList<string, number>();
  const loadPage = jest.fn(async (): Promise<Page> => ({ items: ['a'] }));
  loadPage.mockRejectedValueOnce(new NoReply()).mockRejectedValueOnce(new NoReply());
  list.setLoadPage(loadPage);
  list.open('news');
  await jest.advanceTimersByTimeAsync(2900);
  list.open('older news');
  await jest.advanceTimersByTimeAsync(2900);
  expect(list.getState()).toMatchObject({ isLoading: true, isFailed: false });
  expect(loadPage).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(100);
  expect(list.getState()).toMatchObject({ data: ['a'], isLoading: false });
});

test('a page that failed is asked again by whoever moves near the end, but seldom, and at once by a press', async () => {
  const { list, listProps, answer, rest, scrollTo, fill, cursors } = openList();
  await answer(0, { items: ['a'], next: 1 });
  scrollTo(2 * SCREEN);
  listProps.onEndReached();
  await answer(1);
  expect(list.getState()).toMatchObject({ data: ['a'], isFailed: true });
  await jest.advanceTimersByTimeAsync(60_000);
  fill(SCREEN);
  scrollTo(0);
  expect(cursors()).toEqual([undefined, 1]);

  // A finger moves for 11 seconds, and the service refuses whatever it is asked.
  for (let step = 0; step < 110; step += 1) {
    scrollTo(2 * SCREEN - (step % 2));
    listProps.onEndReached();
    await answer(cursors().length - 1);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(cursors()).toHaveLength(6);

  await rest();
  list.getState().retryMore?.();
  await answer(6);
  list.getState().retryMore?.();
  await rest();
  await answer(7, { items: ['b'], next: 2 });
  expect(list.getState()).toMatchObject({ data: ['a', 'b'], isFailed: false, retryMore: undefined });
});

test('a page that brings nothing asks on, and one that leads back to itself is the last', async () => {
  const { list, listProps, answer, rest, scrollTo, cursors } = openList();
  await answer(0, { items: [], next: 1 });
  expect(list.getState()).toMatchObject({ isLoading: true, data: undefined });
  await answer(1, { items: ['a'], next: 2 });
  scrollTo(1);
  listProps.onEndReached();
  await answer(2, { items: [], next: 2 });
  await rest();
  listProps.onEndReached();
  expect(cursors()).toEqual([undefined, 1, 2]);
  expect(list.getState().data).toEqual(['a']);
});

test('late replies to older questions are dropped', async () => {
  const { list, listProps, answer, scrollTo, cursors } = openList();
  await answer(0, { items: ['a'], next: 1 });
  scrollTo(1);
  listProps.onEndReached();
  list.refresh();
  await answer(2, { items: ['new'], next: 7 });
  await answer(1, { items: ['old'], next: 2 });
  expect(list.getState()).toMatchObject({ data: ['new'], isRefreshing: false, isLoadingMore: false });
  listProps.onEndReached();
  expect(cursors()[3]).toBe(7);

  list.open('other news');
  expect(list.getState()).toMatchObject({ data: undefined, isLoading: true });
  await answer(4, { items: ['other'] });
  await answer(3, { items: ['old'] });
  expect(list.getState().data).toEqual(['other']);
});

test('a refresh that fails keeps the items and the way on from them', async () => {
  const { list, listProps, answer, scrollTo, cursors } = openList();
  await answer(0);
  expect(list.getState()).toMatchObject({ data: undefined, isLoading: false, isFailed: true });
  list.askAgain();
  expect(list.getState().isLoading).toBe(true);
  await answer(1, { items: ['a'], next: 1 });

  list.refresh();
  expect(list.getState()).toMatchObject({ data: ['a'], isRefreshing: true, isLoading: false });
  await answer(2);
  expect(list.getState()).toMatchObject({ data: ['a'], isRefreshing: false, isFailed: true });
  scrollTo(1);
  listProps.onEndReached();
  expect(cursors()[3]).toBe(1);
});

test('whoever comes back finds nothing old, as many items as before and the way on from them', async () => {
  const { list, listProps, answer, rest, scrollTo, cursors } = openList({ keepFor: 60_000 });
  const comeBackAfter = (time: number) => {
    jest.setSystemTime(Date.now() + time);
    list.renew();
    list.renew();
  };
  await answer(0, { items: ['a', 'b'], next: 1 });
  scrollTo(2 * SCREEN);
  listProps.onEndReached();
  await answer(1, { items: ['c'], next: 2 });
  await rest();
  comeBackAfter(59_000);
  expect(cursors()).toHaveLength(2);

  // A next page was on its way when somebody left: it is loaded once the others have been renewed.
  listProps.onEndReached();
  comeBackAfter(1000);
  expect(cursors().slice(2)).toEqual([2, undefined]);
  await answer(3, { items: ['new', 'a'], next: 1 });
  expect(list.getState()).toMatchObject({ data: ['a', 'b', 'c'], isLoading: false, isRefreshing: false });
  await answer(4, { items: ['b'], next: 5 });
  expect(list.getState().data).toEqual(['new', 'a', 'b']);
  expect(cursors().slice(4)).toEqual([1, 5]);
  await answer(5, { items: ['c'] });
  await rest();

  comeBackAfter(60_001);
  await answer(6);
  expect(list.getState()).toMatchObject({ data: ['new', 'a', 'b', 'c'], isFailed: true });
  list.renew();
  expect(cursors().slice(6)).toEqual([undefined, undefined]);
});

test('a question that was answered long ago shows its items until newer ones have come', async () => {
  const answers = new Map<string, Pages<string, number>>();
  const { list, answer, cursors } = openList({ kept: answers });
  await answer(0, { items: ['a'] });
  list.open('other news');
  await answer(1, { items: ['other'] });
  list.open('news');
  expect(cursors()).toHaveLength(2);

  jest.setSystemTime(Date.now() + 20 * 60 * 60_000);
  list.open('other news');
  expect(list.getState()).toMatchObject({ data: ['other'], isLoading: false });
  await answer(2, { items: ['newer'] });
  expect(list.getState().data).toEqual(['newer']);
});
