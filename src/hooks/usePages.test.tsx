import { act, renderHook } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { usePages, type Page } from './usePages';

/** A service with these pages of numbers. */
function pageThrough(pages: Page<number>[]) {
  const loadPage = jest.fn(async (page: number) => pages[page]!);
  const { result } = renderHook(
    ({ name }: { name: string }) => usePages(name, { loadPage, idOf: (row) => row }),
    { wrapper: AppData, initialProps: { name: 'numbers' } },
  );
  const loadMore = () => act(() => result.current.loadMore());
  return { loadPage, result, loadMore };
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
  expect(result.current).toMatchObject({ data: [1], isLoadingMore: false });
  await loadMore();
  await loadMore();
  expect(loadPage.mock.calls).toEqual([[0], [1], [1]]);
});
