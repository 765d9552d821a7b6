import { View } from 'react-native';

import { useGetRPortfolioManualIsHiddenPrice } from '@/core/store';
import { StyleGuide } from '@/theme';

import { AddButton, useAddButtonRoom } from '../AddButton';
import { usePortfolioRefresh, useShownPortfolio } from '../portfolioRefresh';
import { PortfolioManualTransactions } from './PortfolioManualTransactions';

/** All transactions of the selected portfolio. */
export function TabTransactions() {
  const bottomRoom = useAddButtonRoom();
  const { portfolio, coins = [] } = useShownPortfolio();

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <PortfolioManualTransactions
        transactions={portfolio?.transactions ?? []}
        coins={coins}
        isHiddenPrice={useGetRPortfolioManualIsHiddenPrice()}
        of={usePortfolioRefresh()}
        footer={<View style={{ height: bottomRoom }} />}
      />
      <AddButton />
    </View>
  );
}
