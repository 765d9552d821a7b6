import { act, renderHook } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { reachEnd } from './testing/reachEnd';
import { usePages, type Page } from './usePages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A service with these pages of numbers. */
function pageThrough(pages: Page<number>[]) {
  const loadPage = jest.fn(async (page: number) => pages[page]!);
  const { result, rerender } = renderHook(
    ({ name }: { name: string }) => usePages(name, { loadPage, idOf: (row) => row }),
    { wrapper: AppData, initialProps: { name: 'numbers' } },
  );
  const loadMore = () =>
    act(async () => {
      reachEnd(result.current);
      await jest.advanceTimersByTimeAsync(250);
    });
  return { loadPage, result, loadMore, ask: (name: string) => act(async () => rerender({ name })) };
}

test('a row that comes twice is shown once, and counts as often as it came', async () => {
  const { loadPage, result, loadMore } = pageThrough([
    { rows: [1, 2, 3], total: 6 },
    { rows: [3, 4, 5], total: 6 },
  ]);
  await act(async () => {});
  await loadMore();
  expect(result.current.data).toEqual([1, 2, 3, 4, 5]);
  await loadMore();
  expect(loadPage).toHaveBeenCalledTimes(2);
});

test('an empty page ends the list, and a failed one is asked for again', async () => {
  const { loadPage, result, loadMore } = pageThrough([
    { rows: [1], total: 9 },
    { rows: [], total: 9 },
  ]);
  await act(async () => {});
  loadPage.mockRejectedValueOnce(new Error('Busy'));
  await loadMore();
  expect(result.current).toMatchObject({ data: [1], isFailed: true });
  await act(async () => result.current.retryMore?.());
  await loadMore();
  expect(loadPage.mock.calls).toEqual([[0], [1], [1]]);
});

test('a question that comes back shows its pages at once, and goes on after them', async () => {
  const { loadPage, result, loadMore, ask } = pageThrough([
    { rows: [1], total: 3 },
    { rows: [2], total: 3 },
    { rows: [3], total: 3 },
  ]);
  await act(async () => {});
  await loadMore();
  await ask('other numbers');
  expect(result.current.data).toEqual([1]);
  await ask('numbers');
  expect(result.current).toMatchObject({ data: [1, 2], isLoading: false });
  await loadMore();
  expect(result.current.data).toEqual([1, 2, 3]);
  expect(loadPage.mock.calls).toEqual([[0], [1], [0], [2]]);
});
