import { act, renderHook } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { reachEnd } from './testing/reachEnd';
import { useFundingRoundPagination } from './useFundingRoundPagination';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const coins = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, place) => `coin-${from + place}`);

/** These coins have a round that passes the filters. The search finds as many coins as it is told to. */
function openRounds(passing = coins(0, 120)) {
  const rounds = passing.map((key) => ({ key }));
  const mainRequest = jest.fn(async ({ searchKeys, skip }: { searchKeys?: string[]; skip: number }) => {
    const found = searchKeys ? rounds.filter(({ key }) => searchKeys.includes(key)) : rounds;
    return { data: found.slice(skip, skip + 50), total: found.length };
  });
  const searchRequest = jest.fn(async ({ query }: { query: string }) => coins(0, Number(query.trim())));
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
  const shown = () => result.current.data?.map(({ key }) => key);
  return { searchRequest, result, rerender, scrollToEnd, asked, shown };
}

test('pages follow each other until all rounds are there, and start anew with other filters', async () => {
  const { result, rerender, scrollToEnd, asked, shown } = openRounds();
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await wait(0);
  for (let page = 0; page < 4; page += 1) await scrollToEnd();
  expect(shown()).toEqual(coins(0, 120));
  rerender({ stage: 'seed' });
  await wait(0);
  expect(asked()).toHaveLength(3);
  rerender({ stage: 'pre-seed' });
  await wait(0);
  expect(asked().slice(3)).toEqual([[0, undefined]]);
});

test('the last letter searches after a pause', async () => {
  const { searchRequest, result, asked } = openRounds();
  await wait(0);
  for (const text of ['1', '15']) {
    act(() => result.current.handleSearch(text));
    expect(result.current).toMatchObject({ data: undefined, isLoading: true });
    await wait(1400);
  }
  expect(searchRequest).not.toHaveBeenCalled();
  await wait(100);
  expect(searchRequest.mock.calls).toEqual([[{ query: '15' }]]);
  expect(asked().slice(1)).toEqual([[0, 15]]);

  act(() => result.current.handleSearch(''));
  await wait(1500);
  expect(asked()[2]).toEqual([0, undefined]);
});

test('all that a search finds stands in the order of the list, page by page', async () => {
  const inOrder = coins(0, 120).reverse();
  const list = openRounds(inOrder);
  await wait(0);
  act(() => list.result.current.handleSearch('70'));
  await wait(1500);
  for (let page = 0; page < 3; page += 1) await list.scrollToEnd();
  expect(list.shown()).toEqual(inOrder.slice(50));
  expect(list.asked().slice(1)).toEqual([
    [0, 70],
    [50, 70],
  ]);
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
