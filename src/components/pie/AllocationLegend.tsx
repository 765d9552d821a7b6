import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { formatPercent } from '@/core/format';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useWords } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { AllocationPart } from './calcCoinsAllocation';
import { chartColor } from './chartColors';

interface AllocationLegendProps {
  parts: readonly AllocationPart[];
  hasOthers: boolean;
  selected: number;
  onSelect: (index: number) => void;
  onPressOthers: () => void;
  typographyTypePercent?: TypographyTypes;
  typographyTypeSymbol?: TypographyTypes;
  style?: StyleProp<ViewStyle>;
}

/** A chip for every slice of the ring. */
export function AllocationLegend({
  parts,
  hasOthers,
  selected,
  onSelect,
  onPressOthers,
  typographyTypePercent = TypographyTypes.SEMIBOLD14,
  typographyTypeSymbol = TypographyTypes.REGULAR14,
  style,
}: AllocationLegendProps) {
  const styles = useThemeStyles(createStyles);
  const isDark = useGetRAppSchemaIsDark();
  const { other } = useWords();

  const chipOf = (index: number) => {
    const color = chartColor(index, isDark);
    return {
      touchMargin: 7,
      style: [styles.chip, index === selected && { borderColor: color }],
      dot: <View style={[styles.dot, { backgroundColor: color }]} />,
    };
  };
  const { dot: othersDot, ...othersChip } = chipOf(parts.length);

  return (
    <View style={[styles.row, style]} accessibilityRole="radiogroup">
      {parts.map(({ key, percent, symbol }, index) => {
        const { dot, ...chip } = chipOf(index);
        return (
          <Touchable
            key={key}
            {...chip}
            accessibilityRole="radio"
            aria-checked={index === selected}
            onPress={() => onSelect(index)}
          >
            {dot}
            <Typography type={typographyTypePercent} tone="main">
              {`${formatPercent(percent)}%`}
            </Typography>
            {symbol ? (
              <Typography type={typographyTypeSymbol} tone="quiet" style={styles.name}>
                {symbol}
              </Typography>
            ) : null}
          </Touchable>
        );
      })}
      {hasOthers && (
        <Touchable {...othersChip} onPress={onPressOthers}>
          {othersDot}
          <Typography type={typographyTypeSymbol} tone="quiet">
            {other}
          </Typography>
          <Icon name="arrow" style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

const createStyles = ({ text, fieldBorder }: Colors) =>
  StyleSheet.create({
    row: {
      marginTop: 16,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      rowGap: 8,
      columnGap: 12,
    },
    // A long name goes on in a second line.
    chip: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingVertical: 6,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 20,
      borderColor: fieldBorder,
    },
    name: { flexShrink: 1 },
    dot: { width: 12, height: 12, borderRadius: 6 },
    arrow: {
      width: 16,
      height: 16,
      marginLeft: 4,
      tintColor: text,
      transform: [{ rotate: '180deg' }],
    },
  });
