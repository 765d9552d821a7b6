import { View } from 'react-native';

import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { useGetRPortfolioManualIsHiddenPrice } from '@/core/store';
import { StyleGuide } from '@/theme';

import { usePortfolioRefresh, useShownPortfolio } from '../portfolioRefresh';
import { PortfolioManualTransactions } from './PortfolioManualTransactions';

/** All transactions of the selected portfolio. */
export function TabTransactions() {
  const { portfolio, coins = [] } = useShownPortfolio();

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <PortfolioManualTransactions
        transactions={portfolio?.transactions ?? []}
        coins={coins}
        isHiddenPrice={useGetRPortfolioManualIsHiddenPrice()}
        of={usePortfolioRefresh()}
        footer={<TabNavigatorHeight />}
      />
    </View>
  );
}
