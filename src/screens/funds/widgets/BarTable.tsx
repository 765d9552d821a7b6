import { StyleSheet, View } from 'react-native';

import { Typography, TypographyTypes, useTextScale } from '@/theme';

interface BarTableProps {
  /** `share` is the length of the bar in percent. */
  rows: readonly { label: string; share: number; value: string }[];
  color: string;
}

/** Names with bars beside them, whose lengths can be compared. */
export function BarTable({ rows, color }: BarTableProps) {
  const height = 32 * useTextScale();

  return (
    <View style={styles.table}>
      <View>
        {rows.map(({ label }) => (
          <View key={label} style={[styles.row, { height }]}>
            <Typography type={TypographyTypes.REGULAR14} tone="main" numberOfLines={1}>
              {label}
            </Typography>
          </View>
        ))}
      </View>
      <View style={styles.bars}>
        {rows.map(({ label, share, value }) => (
          <View key={label} style={[styles.row, { height }]}>
            {share > 0 && <View style={[styles.bar, { width: `${share}%`, backgroundColor: color }]} />}
            <Typography type={TypographyTypes.SEMIBOLD12} tone="quiet">
              {value}
            </Typography>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // The longest bar leaves room for its figure.
  bars: { flex: 1, marginRight: 50 },
  bar: { height: 20, borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
