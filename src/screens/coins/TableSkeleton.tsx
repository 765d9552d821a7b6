import { StyleSheet, View } from 'react-native';

import { CoinsListSkeleton } from '@/components/CoinsListSkeleton';

const ROWS = Array.from({ length: 14 }, (_, index) => index);

/** A table whose rows are still on their way. */
export function TableSkeleton() {
  return (
    <View style={styles.rows}>
      {ROWS.map((row) => (
        <CoinsListSkeleton key={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
