import { View } from 'react-native';

import {
  useGetRPortfolioManualCoins,
  useGetRPortfolioManualIsHiddenPrice,
  useGetRPortfolioManualSelected,
} from '@/core/store';
import { StyleGuide } from '@/theme';

import { AddButton, useAddButtonRoom } from '../AddButton';
import { usePortfolioRefresh } from '../portfolioRefresh';
import { PortfolioManualTransactions } from './PortfolioManualTransactions';

/** All transactions of the selected portfolio. */
export function TabTransactions() {
  const bottomRoom = useAddButtonRoom();

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <PortfolioManualTransactions
        transactions={useGetRPortfolioManualSelected()?.transactions ?? []}
        coins={useGetRPortfolioManualCoins() ?? []}
        isHiddenPrice={useGetRPortfolioManualIsHiddenPrice()}
        of={usePortfolioRefresh()}
        footer={<View style={{ height: bottomRoom }} />}
      />
      <AddButton />
    </View>
  );
}
