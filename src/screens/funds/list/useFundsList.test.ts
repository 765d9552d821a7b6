/*
 * Runs the hook with made-up controllers and checks that two pages join in the order of the
 * service, both with and without a search.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useFundsList } from './useFundsList';

/** Seventy funds, fifty to a page. The index of the search has another order. */
const mockFunds = Array.from({ length: 70 }, (_, place) => ({ slug: `${place}`, name: `Fund ${place}` }));
/**
 * `offset` counts pages, not funds: offset 1 takes places 50 to 100 and gets the last twenty.
 */
const mockLoad = async ({ offset, name }: { offset: number; name?: string }) => {
  const names = name?.split(',');
  const found = names ? mockFunds.filter((fund) => names.includes(fund.name)) : mockFunds;
  return { data: found.slice(offset * 50, offset * 50 + 50) };
};
jest.mock('@/controllers/useController', () => ({
  useController: () => ({
    prepareFiltersForRequest: () => ({}),
    // Reversed, so that rows put in the order of the index would fail the test.
    getGlobalSearchData: async () => ({ funds: [...mockFunds].reverse() }),
    getFundingRounds: mockLoad,
  }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The text "fund" is part of all seventy names, so both cases expect the full list.
test.each(['', 'fund'])('the list of funds keeps its order from page to page: "%s"', async (text) => {
  const { result } = renderHook(() => useFundsList(text), { wrapper: AppData });
  // Lets the promises of the first load settle before the end is reached.
  await act(async () => {});
  await act(async () => {
    reachEnd(result.current);
    await jest.advanceTimersByTimeAsync(250);
  });
  expect(result.current.data).toEqual(mockFunds);
});
