import { StyleSheet, View } from 'react-native';

import { CoinsListSkeleton } from '@/components/lists/CoinsListSkeleton';
import { row } from '@/components/lists/listStyles';

const ROWS = Array.from({ length: 14 }, (_, index) => index);

/** A table whose rows are still on their way. */
export function TableSkeleton() {
  return (
    <View style={styles.rows}>
      {ROWS.map((index) => (
        <CoinsListSkeleton key={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: row.inset } });
