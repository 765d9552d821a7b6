import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { formatPercent, formatPrice } from '@/core/format';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useVestingModel } from '../VestingContext';

interface ScheduleNameCellProps {
  name: string;
  color: string;
  tokens: number | null;
  tokensPercent: number | null;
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
  const styles = useThemeStyles(createStyles);
  const { symbol } = useVestingModel();

  return (
    <Touchable onPress={onPress} onLayout={onLayout} style={styles.cell}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View style={styles.texts}>
        <Typography type={TypographyTypes.SEMIBOLD12} numberOfLines={1} style={styles.text}>
          {name}
        </Typography>
        <Typography
          type={TypographyTypes.REGULAR12}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.share}
        >
          {tokens !== null && (
            <Typography type={TypographyTypes.REGULAR12} style={styles.text}>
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

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    cell: { width: NAME_WIDTH, flexDirection: 'row', alignItems: 'center', gap: 8 },
    dot: { width: 8, height: 8, borderRadius: 4 },
    texts: { flex: 1, gap: 6 },
    text: { color: text },
    share: { color: quietText },
  });
