import { act, renderHook } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { reachEnd } from './testing/reachEnd';
import { useFundingRoundPagination } from './useFundingRoundPagination';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Rounds of which 120 pass the filters, and as many coins as the search is told to find. */
function openRounds() {
  const mainRequest = jest.fn(async ({ skip }: { searchKeys?: string[]; skip: number }) => ({
    data: [skip],
    total: 120,
  }));
  const searchRequest = jest.fn(async ({ query }: { query: string }) =>
    Array.from({ length: Number(query.trim()) }, (_, key) => `coin-${key}`),
  );
  const { result, rerender } = renderHook(
    ({ stage }: { stage: string }) =>
      useFundingRoundPagination({ mainRequest, searchRequest, mainRequestDependencies: { stages: [stage] } }),
    { wrapper: AppData, initialProps: { stage: 'seed' } },
  );
  const scrollToEnd = async () => {
    act(() => reachEnd(result.current));
    await wait(250);
  };
  const asked = () => mainRequest.mock.calls.map(([{ skip, searchKeys }]) => [skip, searchKeys?.length]);
  return { mainRequest, searchRequest, result, rerender, scrollToEnd, asked };
}

test('pages follow each other until all rounds are there, and start anew with other filters', async () => {
  const { result, rerender, scrollToEnd, asked } = openRounds();
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await wait(0);
  for (let page = 0; page < 4; page += 1) await scrollToEnd();
  expect(result.current).toMatchObject({ data: [0, 50, 100], isLoading: false });
  rerender({ stage: 'seed' });
  await wait(0);
  expect(asked()).toHaveLength(3);
  rerender({ stage: 'pre-seed' });
  await wait(0);
  expect(asked().slice(3)).toEqual([[0, undefined]]);
});

test('the last letter searches after a pause, and the search goes on with the keys that it found', async () => {
  const { searchRequest, result, scrollToEnd, asked } = openRounds();
  await wait(0);
  for (const text of ['3', '35']) {
    act(() => result.current.handleSearch(text));
    expect(result.current).toMatchObject({ data: undefined, isLoading: true });
    await wait(1400);
  }
  expect(searchRequest).not.toHaveBeenCalled();
  await wait(100);
  await scrollToEnd();
  expect(searchRequest.mock.calls).toEqual([[{ query: '35' }]]);
  expect(asked().slice(1)).toEqual([
    [0, 20],
    [50, 20],
  ]);

  act(() => result.current.handleSearch(''));
  await wait(1500);
  expect(asked()[3]).toEqual([0, undefined]);
});

test('a search without hits is an empty list, and one that fails is a failure', async () => {
  const { searchRequest, result, asked } = openRounds();
  await wait(0);
  act(() => result.current.handleSearch('0'));
  await wait(1500);
  expect(result.current).toMatchObject({ data: [], isLoading: false, isFailed: false });

  searchRequest.mockRejectedValueOnce(new Error('Busy'));
  act(() => result.current.handleSearch('2'));
  await wait(1500);
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, isFailed: true });
  expect(asked()).toHaveLength(1);
  await act(() => result.current.refresh());
  expect(asked()[1]).toEqual([0, 2]);
});
