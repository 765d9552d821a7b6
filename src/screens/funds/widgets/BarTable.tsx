import { StyleSheet, View } from 'react-native';

import { Typography, TypographyTypes } from '@/theme';

interface BarTableProps {
  /** `share` is the length of the bar in percent. */
  rows: readonly { label: string; share: number; value: string }[];
  color: string;
}

/** Names with bars beside them, whose lengths can be compared. */
export const BarTable = ({ rows, color }: BarTableProps) => (
  <View style={styles.table}>
    <View>
      {rows.map(({ label }) => (
        <View key={label} style={styles.row}>
          <Typography type={TypographyTypes.REGULAR14} tone="main" numberOfLines={1}>
            {label}
          </Typography>
        </View>
      ))}
    </View>
    <View style={styles.bars}>
      {rows.map(({ label, share, value }) => (
        <View key={label} style={styles.row}>
          {share > 0 && <View style={[styles.bar, { width: `${share}%`, backgroundColor: color }]} />}
          <Typography type={TypographyTypes.SEMIBOLD12} tone="quiet">
            {value}
          </Typography>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  table: { flexDirection: 'row', gap: 12 },
  row: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 6 },
  // The longest bar leaves room for its figure.
  bars: { flex: 1, marginRight: 50 },
  bar: { height: 20, borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
