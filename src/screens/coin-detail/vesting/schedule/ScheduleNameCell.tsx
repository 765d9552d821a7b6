import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { formatPercent, formatPrice } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

import { useVestingModel } from '../VestingContext';

interface ScheduleNameCellProps {
  name: string;
  color: string;
  tokens?: number;
  tokensPercent?: number;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The beginning of a row: an allocation, its size and its share. */
export function ScheduleNameCell({
  name,
  color,
  tokens,
  tokensPercent,
  onPress,
  onLayout,
}: ScheduleNameCellProps) {
  const { symbol } = useVestingModel();

  return (
    <Touchable onPress={onPress} onLayout={onLayout} style={styles.cell}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View style={styles.texts}>
        <Typography type={TypographyTypes.SEMIBOLD12} numberOfLines={1} tone="main">
          {name}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} adjustsFontSizeToFit tone="quiet">
          {typeof tokens === 'number' && (
            <Typography type={TypographyTypes.REGULAR12} tone="main">
              {formatPrice(tokens, { withLetters: true, preSymbol: symbol })}
            </Typography>
          )}
          {tokensPercent ? `  ${formatPercent(tokensPercent)}%` : ''}
        </Typography>
      </View>
    </Touchable>
  );
}

export const NAME_WIDTH = 140;

const styles = StyleSheet.create({
  cell: { width: NAME_WIDTH, flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  texts: { flex: 1, gap: 6 },
});
