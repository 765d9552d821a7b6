import { act, renderHook } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { useFundingRoundPagination } from './useFundingRoundPagination';

test('other filters start the list anew, and nothing else does', async () => {
  const load = jest.fn(async (stage: string) => ({ data: [stage], total: 1 }));
  const useRounds = ({ stage }: { stage: string }) =>
    useFundingRoundPagination({
      mainRequest: () => load(stage),
      searchRequest: async () => [],
      mainRequestDependencies: { stages: [stage] },
    });
  const { result, rerender } = renderHook(useRounds, { wrapper: AppData, initialProps: { stage: 'seed' } });
  expect(result.current).toMatchObject({ data: [], isLoading: true });
  await act(async () => {});
  expect(result.current).toMatchObject({ data: ['seed'], total: 1, isLoading: false });

  await act(async () => rerender({ stage: 'seed' }));
  expect(load).toHaveBeenCalledTimes(1);
  await act(async () => rerender({ stage: 'pre-seed' }));
  expect(result.current.data).toEqual(['pre-seed']);
});
