import { act, renderHook } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';

import { useComparison } from './useComparison';

const mockCoins = { getCoinDetail: jest.fn(), getCoinsChartHistoryMobile: jest.fn() };
jest.mock('@/controllers/CoinsController', () => ({ CoinsController: class {} }));
jest.mock('@/controllers/useController', () => ({ useController: () => mockCoins }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  mockCoins.getCoinDetail.mockImplementation(async (key: string) => ({ key, name: key }));
  mockCoins.getCoinsChartHistoryMobile.mockResolvedValue({ dates: [1, 2], USD: [3, 4], marketCap: [5, 6] });
});

const compare = async (key: string) => {
  const { result } = renderHook(() => useComparison({ key, name: key }));
  await act(async () => {});
  return result;
};

test.each([
  ['solana', 'bitcoin'],
  ['bitcoin', 'ethereum'],
])('%s stands beside %s until another coin is chosen', async (key, other) => {
  const result = await compare(key);
  expect(result.current.sides.map((side) => side.coin?.key)).toEqual([key, other]);

  act(() => result.current.chooseCoin(1, 'tether'));
  expect(result.current.sides[1]).toMatchObject({ coin: undefined, line: { price: [] } });
  expect(result.current.sides[0].line.price).toHaveLength(2);
  await act(async () => {});
  expect(result.current.sides[1]).toMatchObject({ coin: { key: 'tether' }, line: { price: [{}, {}] } });
});

test('a failed history is told, and the coins are asked for all the same', async () => {
  mockCoins.getCoinsChartHistoryMobile.mockRejectedValue(new Error('No connection'));
  const result = await compare('solana');
  expect(showAlert).toHaveBeenCalledWith('Error', 'No connection');
  expect(result.current.sides[1].coin?.key).toBe('bitcoin');
  expect(result.current).toMatchObject({ isLoading: false, isFailed: true });
});

test('what fails for the lines and the coins alike is told once', async () => {
  mockCoins.getCoinsChartHistoryMobile.mockRejectedValue(new Error('No connection'));
  mockCoins.getCoinDetail.mockRejectedValue(new Error('No connection'));
  await compare('solana');
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('coins that fail beside their lines can be asked for again', async () => {
  mockCoins.getCoinDetail.mockRejectedValueOnce(new Error('No connection'));
  const result = await compare('solana');
  expect(result.current).toMatchObject({ isFailed: false, lacksCoins: true });

  await act(async () => result.current.retryCoins());
  expect(result.current.lacksCoins).toBe(false);
  expect(result.current.sides[1].coin?.key).toBe('bitcoin');
});
