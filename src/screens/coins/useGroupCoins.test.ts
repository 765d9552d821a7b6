import { act, renderHook } from '@testing-library/react-native';

import type { TCoinListItem } from '@/core/records';
import { initialCoinsCategoriesFilter } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';

import { useGroupCoins } from './useGroupCoins';

const mockCoin = (key: string) => ({ key }) as TCoinListItem;
const mockFilter = jest.fn();
jest.mock('@/controllers/useController', () => ({
  useController: () => ({ fetchFilteredCoins: mockFilter }),
}));

const kind = {
  groupPath: 'group',
  loadGroup: async () => ({ id: 1, name: 'DeFi' }),
  coinsPath: 'coins',
  loadCoins: async () => [mockCoin('uniswap'), mockCoin('aave')],
};

test.each([
  [['aave', 'bitcoin'], ['aave']],
  [['bitcoin'], []],
])('a filter that %p pass leaves %p, also when they could not be refreshed', async (passing, left) => {
  mockFilter
    .mockReset()
    .mockResolvedValueOnce(passing.map(mockCoin))
    .mockRejectedValue(new Error('No connection'));
  const filter = { ...initialCoinsCategoriesFilter, platform: [1] };
  const { result } = renderHook(() => useGroupCoins(kind, 'defi', filter), { wrapper: AppData });
  await act(async () => {});
  await act(() => result.current.coins.refresh());
  expect(mockFilter).toHaveBeenCalledTimes(2);
  expect(result.current.coins).toMatchObject({ data: left.map(mockCoin), isFailed: false });
});
