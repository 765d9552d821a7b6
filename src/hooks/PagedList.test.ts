import { showAlert } from '@/platform/alert';

import { PagedList } from './PagedList';

jest.mock('@/platform/alert');

type Page = { data: string[]; total: number };

const rows = (name: string, count: number) => Array.from({ length: count }, (_, index) => `${name}${index}`);

/** A list whose replies the test gives when it wants to. */
function openList() {
  const pages: {
    asked: { searchKeys?: string[]; skip: number };
    reply: (page: Page) => void;
    fail: () => void;
  }[] = [];
  const mainRequest = jest.fn(
    (asked: { searchKeys?: string[]; skip: number }) =>
      new Promise<Page>((resolve, reject) => {
        pages.push({ asked, reply: resolve, fail: () => reject(new Error('No luck')) });
      }),
  );
  const searchRequest = jest.fn(async ({ query }: { query: string }) => rows(query, 35));
  const list = new PagedList<string>();
  list.setRequests({ mainRequest, searchRequest });
  list.reload();

  const answer = async (position: number, page?: Page) => {
    if (page) pages[position]?.reply(page);
    else pages[position]?.fail();
    await jest.advanceTimersByTimeAsync(150);
  };
  const skips = () => pages.map(({ asked }) => asked.skip);
  return { list, pages, answer, skips, searchRequest };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('pages follow each other until all rows are there', async () => {
  const { list, answer, skips } = openList();
  await answer(0, { data: rows('a', 50), total: 120 });
  list.onEndReached();
  list.onEndReached();
  await answer(1, { data: rows('b', 50), total: 120 });
  list.onEndReached();
  await answer(2, { data: rows('c', 20), total: 120 });
  list.onEndReached();
  expect(skips()).toEqual([0, 50, 100]);
  expect(list.getState()).toMatchObject({ total: 120, isLoading: false });
  expect(list.getState().data).toHaveLength(120);
});

test('a failed page is told once, keeps the rows and is asked for again', async () => {
  const { list, answer, skips } = openList();
  await answer(0, { data: rows('a', 50), total: 120 });
  list.onEndReached();
  await answer(1);
  expect(showAlert).toHaveBeenCalledWith('Error', 'No luck');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(list.getState()).toMatchObject({ data: rows('a', 50), isFailed: true });
  list.onEndReached();
  expect(skips()).toEqual([0, 50, 50]);
  await answer(2, { data: rows('b', 50), total: 120 });
  expect(list.getState().isFailed).toBe(false);
});

test('the first letter empties the list, and the last one searches after a pause', async () => {
  const { list, pages, answer, searchRequest } = openList();
  await answer(0, { data: rows('a', 50), total: 120 });
  for (const text of ['b', 'bi', 'bit']) {
    list.handleSearch(text);
    expect(list.getState()).toMatchObject({ data: [], isLoading: true });
    await jest.advanceTimersByTimeAsync(1400);
  }
  expect(searchRequest).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(searchRequest.mock.calls).toEqual([[{ query: 'bit' }]]);
  expect(pages[1]?.asked).toEqual({ searchKeys: rows('bit', 20), skip: 0 });

  await answer(1, { data: ['found'], total: 20 });
  list.onEndReached();
  expect(pages).toHaveLength(2);

  list.handleSearch('');
  await jest.advanceTimersByTimeAsync(1500);
  await answer(2, { data: rows('a', 50), total: 120 });
  list.onEndReached();
  expect(pages[3]?.asked).toEqual({ searchKeys: undefined, skip: 50 });
});

test('late replies to older questions are dropped', async () => {
  const { list, pages, answer } = openList();
  await answer(0, { data: rows('a', 50), total: 120 });
  list.onEndReached();
  list.reload();
  await answer(2, { data: rows('new', 50), total: 70 });
  await answer(1, { data: rows('old', 50), total: 120 });
  expect(list.getState()).toMatchObject({ data: rows('new', 50), total: 70, isLoading: false });
  list.onEndReached();
  expect(pages[3]?.asked.skip).toBe(50);

  list.close();
  await answer(3);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a refresh repeats the search, and so does a change of filters', async () => {
  const { list, pages, searchRequest } = openList();
  list.handleSearch('bit');
  await jest.advanceTimersByTimeAsync(1500);
  const refresh = list.onRefresh();
  expect(list.getState().isRefreshing).toBe(true);
  await refresh;
  expect(list.getState().isRefreshing).toBe(false);
  await list.reload();
  expect(searchRequest).toHaveBeenCalledTimes(3);
  expect(pages.slice(1).map(({ asked }) => asked.searchKeys?.length)).toEqual([20, 20, 20]);
});

test('a failed search empties the list in silence', async () => {
  const { list, searchRequest } = openList();
  searchRequest.mockRejectedValueOnce(new Error('No luck'));
  list.handleSearch('bit');
  await jest.advanceTimersByTimeAsync(1500);
  expect(list.getState()).toMatchObject({ data: [], isLoading: false, isFailed: true, query: 'bit' });
  expect(showAlert).not.toHaveBeenCalled();
});

test('after a failed refresh the end of the old rows asks for the first page again', async () => {
  const { list, answer, skips } = openList();
  await answer(0, { data: rows('a', 50), total: 120 });
  list.onRefresh();
  await answer(1);
  list.onEndReached();
  expect(skips()).toEqual([0, 0, 0]);
});
