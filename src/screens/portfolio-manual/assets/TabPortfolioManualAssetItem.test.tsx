import { screen } from '@testing-library/react-native';

import { EnumAppCurrencyType } from '@/core/enums';
import { actionSetAppCurrencyCrypto, actionSetAppCurrencyType, store } from '@/core/store';
import { drawOn } from '@/hooks/testing/drawOn';

import { TabPortfolioManualAssetItem } from './TabPortfolioManualAssetItem';

const ethereum = {
  key: 'ethereum',
  name: 'Ethereum',
  symbol: 'ETH',
  price: { USD: 110 },
  histPrices: { '24H': { USD: 100 } },
};
const nothing = () => {};

test('the change belongs to the price beside it, also of the coin in which the coin list counts', () => {
  store.dispatch(actionSetAppCurrencyCrypto({ symbol: 'ETH', price: 110 }));
  store.dispatch(actionSetAppCurrencyType(EnumAppCurrencyType.crypto));
  drawOn(
    'PORTFOLIO_MANUAL__TAB_PORTFOLIO',
    <TabPortfolioManualAssetItem
      coin={ethereum}
      holding={{ quantity: 2, valueUSD: 220, invested: 200, avgBuyPrice: 100 }}
      isHiddenPrice={false}
      period="24H"
      tableExtraField="holding"
      onPress={nothing}
      onPressCoin={nothing}
      onRightActionAdd={nothing}
      onRightActionDelete={nothing}
    />,
  );
  expect(screen.getByText('$\u00a0110.00')).toBeTruthy();
  expect(screen.getByText('10%')).toBeTruthy();
});
