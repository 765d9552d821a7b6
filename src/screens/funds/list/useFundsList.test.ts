import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useFundsList } from './useFundsList';

/** Seventy funds, fifty to a page. */
const mockLoad = async ({ offset }: { offset: number }) => ({
  data: Array.from({ length: offset ? 20 : 50 }, (_, place) => ({ slug: `${offset * 50 + place}` })),
});
jest.mock('@/controllers/useController', () => ({
  useController: () => ({
    prepareFiltersForRequest: () => ({}),
    getGlobalSearchData: async () => ({}),
    getFundingRounds: mockLoad,
  }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the list of funds goes on after its first page', async () => {
  const { result } = renderHook(() => useFundsList(''), { wrapper: AppData });
  await act(async () => {});
  await act(async () => {
    reachEnd(result.current);
    await jest.advanceTimersByTimeAsync(250);
  });
  expect(result.current.data).toHaveLength(70);
});
