/*
 * Checks that both paged hooks ask for a second page when the end of the list is reached, with a
 * controller whose replies are made up.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useFundingRounds } from './funding-rounds/useFundingRounds';
import { useTokenSales } from './token-sales/useTokenSales';

/** Seventy entries; one stands for each page. */
const mockLoad = async ({ skip }: { skip: number }) => ({ data: [{ key: skip }], total: 70 });
// Jest lifts this call above the imports and lets its factory refer to outer variables only if
// their names begin with `mock`. `mockLoad` is read when a hook calls `useController`, by which
// time it has its value.
jest.mock('@/controllers/useController', () => ({
  useController: () => ({
    filtersFundingRounds: () => ({}),
    filtersICOListUpcoming: () => ({}),
    getFundingRounds: mockLoad,
    getTokenSaleList: (_status: string, query: { skip: number }) => mockLoad(query),
  }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['funding rounds', () => useFundingRounds().rounds],
  ['token sales', () => useTokenSales('past').sales],
])('the list of %s goes on after its first page', async (_, useList) => {
  const { result } = renderHook(useList, { wrapper: AppData });
  await act(async () => {});
  // The clock is fake, so whatever waits on a timer goes on only when it is advanced here.
  await act(async () => {
    reachEnd(result.current);
    await jest.advanceTimersByTimeAsync(250);
  });
  // The key of a row is the `skip` it was asked with, so 0 and 50 prove two requests, one page of
  // 50 apart.
  expect(result.current.data).toEqual([{ key: 0 }, { key: 50 }]);
});
