import { View } from 'react-native';

import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import {
  useGetRPortfolioManualCoins,
  useGetRPortfolioManualIsHiddenPrice,
  useGetRPortfolioManualSelected,
} from '@/core/store';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';
import { StyleGuide } from '@/theme';

import { AddButton, useAddButtonRoom } from '../AddButton';
import { usePortfolioRefresh } from '../portfolioRefresh';
import { PortfolioManualTransactions } from './PortfolioManualTransactions';

/** All transactions of the selected portfolio. */
export function TabTransactions() {
  const transactions = useGetRPortfolioManualSelected()?.transactions ?? [];
  const coins = useGetRPortfolioManualCoins() ?? [];
  const isHiddenPrice = useGetRPortfolioManualIsHiddenPrice();
  const { scrollHandler } = useAnimTabNavigator();
  const paddingBottom = useAddButtonRoom();
  const { isRefreshing, refresh } = usePortfolioRefresh();

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <PortfolioManualTransactions
        transactions={transactions}
        coins={coins}
        isHiddenPrice={isHiddenPrice}
        listProps={{
          contentContainerStyle: { paddingBottom },
          onScroll: scrollHandler,
          refreshControl: <RefreshControlComponent refreshing={isRefreshing} onRefresh={refresh} />,
        }}
      />
      <AddButton />
    </View>
  );
}
