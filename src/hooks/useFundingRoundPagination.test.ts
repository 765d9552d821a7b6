import { act, renderHook } from '@testing-library/react-native';

import { useFundingRoundPagination } from './useFundingRoundPagination';

test('other filters start the list anew, and nothing else does', async () => {
  const requests = {
    mainRequest: jest.fn(async () => ({ data: ['row'], total: 1 })),
    searchRequest: async () => [],
  };
  const { result, rerender } = renderHook(
    (mainRequestDependencies: object) => useFundingRoundPagination({ ...requests, mainRequestDependencies }),
    { initialProps: { stage: 'seed' } },
  );
  expect(result.current).toMatchObject({ data: [], isLoading: true });
  await act(async () => {});
  expect(result.current).toMatchObject({ data: ['row'], total: 1, isLoading: false });
  expect(requests.mainRequest).toHaveBeenCalledTimes(1);

  await act(async () => rerender({ stage: 'pre-seed' }));
  expect(requests.mainRequest).toHaveBeenCalledTimes(2);
});
