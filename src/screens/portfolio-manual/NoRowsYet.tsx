import { NotLoaded } from '@/components/loaded/NotLoaded';
import { CoinsListSkeleton } from '@/components/lists/CoinsListSkeleton';
import { useGetRPortfolioManualCoins } from '@/core/store';
import { StyleSheet, View } from 'react-native';

import { usePortfolioRefresh } from './portfolioRefresh';

/** Stands where rows will be once their coins have come. */
export function NoRowsYet() {
  const hasCoins = Boolean(useGetRPortfolioManualCoins()?.length);
  const { isRefreshing, isFailed, refresh } = usePortfolioRefresh();
  if (hasCoins) return null;
  if (isFailed && !isRefreshing) return <NotLoaded onRetry={refresh} isPart />;
  return (
    <View style={styles.rows}>
      {SKELETONS.map((index) => (
        <CoinsListSkeleton key={index} />
      ))}
    </View>
  );
}

const SKELETONS = [0, 1, 2, 3, 4, 5];

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
