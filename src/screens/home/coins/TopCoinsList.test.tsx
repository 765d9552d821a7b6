import { render, screen } from '@testing-library/react-native';

import { EnumAppCurrencyType } from '@/core/enums';
import { actionSetAppCurrencyType, store } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';

import { TopCoinsList } from './TopCoinsList';

test('bitcoin keeps the change of its price in dollars when other lists show prices in bitcoin', () => {
  store.dispatch(actionSetAppCurrencyType(EnumAppCurrencyType.crypto));
  const bitcoin = {
    key: 'bitcoin',
    name: 'Bitcoin',
    symbol: 'BTC',
    price: { USD: 110 },
    histPrices: { '24H': { USD: 100 } },
  };
  const prices = { isLoading: false, isFailed: false, isRefreshing: false, refresh: async () => {} };
  render(<TopCoinsList data={[bitcoin]} prices={prices} onPress={() => {}} />, { wrapper: AppData });
  expect(screen.getByText('$ 110.00')).toBeVisible();
  expect(screen.getByText('+10%')).toBeVisible();
});
