import { act, renderHook, waitFor } from '@testing-library/react-native';

import { AppData } from './testing/AppData';
import { useSearched } from './useSearched';

const mockCoins = { getCompactCoinsList: jest.fn() };
jest.mock('@/controllers/CoinsController', () => ({ CoinsController: class {} }));
jest.mock('@/controllers/useController', () => ({ useController: () => mockCoins }));

const coins = ['Bitcoin', 'Ethereum', 'Tether'].map((name, index) => ({
  key: name,
  name,
  symbol: name.slice(0, 3),
  rank: index + 1,
  price: 1,
}));

test('the field follows the keys, and the blank that keyboards add finds the coin all the same', async () => {
  mockCoins.getCompactCoinsList.mockResolvedValue(coins);
  const { result } = renderHook(() => useSearched({ amountDefaultCoins: 2 }), { wrapper: AppData });
  expect(result.current).toMatchObject({ isLoading: true, coins: [] });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.coins).toEqual(coins.slice(0, 2));

  act(() => result.current.input.onChange('bit'));
  act(() => result.current.input.onChange('bitcoin '));
  expect(result.current).toMatchObject({ isLoading: true, coins: [], input: { value: 'bitcoin ' } });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.coins.map(({ key }) => key)).toEqual(['Bitcoin']);

  act(() => result.current.input.onChange('  '));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, coins: coins.slice(0, 2) }));
});

test('a list that can not be loaded ends the loading', async () => {
  mockCoins.getCompactCoinsList.mockRejectedValue(new Error('offline'));
  const { result } = renderHook(() => useSearched(), { wrapper: AppData });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});
