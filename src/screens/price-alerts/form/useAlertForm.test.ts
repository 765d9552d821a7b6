import { renderHook, waitFor } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { useAlertForm } from './useAlertForm';

const mockExchanges = ['one', 'two'].map((key) => ({ key, name: key }));
const mockTickers = [6, 7].map((id) => ({ id, baseSymbol: 'BTC', quoteSymbol: 'EUR', last: `${id}0` }));
jest.mock('@/controllers/useController', () => ({
  useController: () => ({
    fetchCoin: async () => ({ key: 'bitcoin', symbol: 'BTC', price: { USD: 100 } }),
    fetchPriceAlertExchanges: async () => mockExchanges,
    fetchPriceAlertTickers: async () => mockTickers,
  }),
}));

test('an alert on one exchange opens with it, and with the price of its own pair', async () => {
  const alert = {
    id: 1,
    coinKey: 'bitcoin',
    alertType: 'PRICE_ABOVE',
    currency: 'USD',
    value1: 0.0000009,
    value2: null,
    deliveryTg: false,
    deliveryMail: true,
    deliveryPush: false,
    exchangeKey: 'two',
    tickerId: 7,
  } as const;
  const { result } = renderHook(() => useAlertForm('bitcoin', alert), { wrapper: AppData });
  await waitFor(() =>
    expect(result.current).toMatchObject({
      exchange: mockExchanges[1],
      ticker: mockTickers[1],
      currentPrice: 70,
      values: { value1: '0.0000009' },
    }),
  );
});
