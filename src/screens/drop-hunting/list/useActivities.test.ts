import { act, renderHook } from '@testing-library/react-native';

import { actionSetDropHuntingFilters, store } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { useActivities } from './useActivities';

const mockLoad = jest.fn(async ({ offset }: { offset: number }) => ({ data: [{ key: offset }], count: 70 }));
jest.mock('@/controllers/useController', () => ({
  useController: () => ({ fetchActivityTable: mockLoad, fetchActivityTableFilters: async () => ({}) }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a quick choice narrows the filter on every page', async () => {
  store.dispatch(
    actionSetDropHuntingFilters({ statuses: ['POTENTIAL', 'CONFIRMED'], rewardTypes: ['airdrop'] }),
  );
  const { result } = renderHook(() => useActivities({ text: '', status: 'CONFIRMED' }), { wrapper: AppData });
  await act(async () => {});
  await act(async () => {
    reachEnd(result.current);
    await jest.advanceTimersByTimeAsync(250);
  });
  const asked = { statuses: 'CONFIRMED', rewardTypes: ['airdrop'], limit: 50 };
  expect(mockLoad.mock.calls).toEqual([
    [expect.objectContaining({ ...asked, offset: 0 })],
    [expect.objectContaining({ ...asked, offset: 50 })],
  ]);
  expect(result.current.data).toHaveLength(2);
});
