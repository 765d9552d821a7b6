import { act, renderHook } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';
import { reachEnd } from '@/hooks/testing/reachEnd';

import { initialMarketsFilters } from './marketsFilters';
import { useTickers } from './useTickers';

const mockLoad = jest.fn(async ({ query }: { query: { offset: number } }) => ({
  data: [{ id: query.offset }],
  total: 70,
}));
const mockCoin = { key: 'bitcoin', markets: { filters: initialMarketsFilters } };
jest.mock('@/controllers/useController', () => ({ useController: () => ({ getTickersByCoin: mockLoad }) }));
jest.mock('../CoinDetailContext', () => ({ useCoinDetail: () => mockCoin }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the end of the markets brings the next fifty', async () => {
  const sort = { value: 'volumeUSD', direction: 'DESC' } as const;
  const { result } = renderHook(() => useTickers(sort), { wrapper: AppData });
  await act(async () => {});
  await act(async () => {
    reachEnd(result.current.tickers);
    await jest.advanceTimersByTimeAsync(250);
  });
  expect(result.current.tickers.data).toEqual([{ id: 0 }, { id: 50 }]);
});
