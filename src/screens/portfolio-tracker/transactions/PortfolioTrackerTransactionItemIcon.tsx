import { StyleSheet, View } from 'react-native';

import type { TPortfolioTrackerTransaction } from '@/core/records';

import { TransactionCoinPicture } from './TransactionCoinPicture';

export const TRANSACTION_HEIGHT = 80;

/**
 * What was moved. The pictures of a swap overlap in the middle of its rows: each row draws all of them, and shows
 * those that lie in its own part.
 */
export function PortfolioTrackerTransactionItemIcon({ data }: { data: TPortfolioTrackerTransaction }) {
  const { swapTransactions = [data], swapPlace = 0 } = data;
  const place = {
    top: -swapPlace * TRANSACTION_HEIGHT,
    height: swapTransactions.length * TRANSACTION_HEIGHT,
  };

  return (
    <View style={styles.box}>
      <View style={[styles.column, place]}>
        {swapTransactions.map((transaction, index) => (
          <View key={index} style={[index > 0 && styles.behind, { zIndex: -index }]}>
            <TransactionCoinPicture coin={transaction.coin} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 36, height: TRANSACTION_HEIGHT, overflow: 'hidden' },
  // The pictures lie behind each other, but not behind the row.
  column: { position: 'absolute', justifyContent: 'center', zIndex: 0 },
  behind: { marginTop: -10 },
});
