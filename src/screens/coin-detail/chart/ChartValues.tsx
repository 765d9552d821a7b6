import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Currency } from '@/components/Currency';
import { calcFractionalLength } from '@/core/format';
import { StyleGuide, TypographyTypes, useThemeStyles } from '@/theme';

import type { ChartLabels } from './chartLabels';
import { VALUE_ROW, VALUES_BOTTOM, VALUES_TOP } from './chartBox';

interface ChartValuesProps {
  isLoading: boolean;
  labels: ChartLabels;
  /** The length of the lines behind the values. */
  chartWidth: number;
  position?: 'left' | 'right';
  isHideLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The values at the edge of a chart, each on its line. */
export function ChartValues({
  isLoading,
  labels,
  chartWidth,
  position = 'right',
  isHideLine = false,
  containerStyle,
}: ChartValuesProps) {
  const styles = useThemeStyles(createStyles);
  if (isLoading) return null;

  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(200)}
      style={[styles.overlay, { [position]: 16 }, containerStyle]}
    >
      {labels.value.map((value, index) => (
        <View key={index} style={[styles.row, position === 'right' && styles.rightRow]}>
          {!isHideLine && <View style={[styles.line, { [position]: -16, width: chartWidth }]} />}
          <Currency value={Math.max(value, 0)} isUSD options={optionsOf(value)} {...styles.value} />
        </View>
      ))}
    </Animated.View>
  );
}

/** Large values are short, small ones keep the digits that tell them apart. */
export const optionsOf = (value: number) => ({
  withLetters: value > 100_000,
  fractionalLength: value < 1 ? calcFractionalLength(Math.max(value, 0)) : undefined,
});

const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  return {
    ...StyleSheet.create({
      overlay: {
        position: 'absolute',
        top: VALUES_TOP,
        bottom: VALUES_BOTTOM,
        justifyContent: 'space-between',
        pointerEvents: 'none',
      },
      row: { height: VALUE_ROW, justifyContent: 'center', alignItems: 'flex-start' },
      rightRow: { alignItems: 'flex-end' },
      line: {
        position: 'absolute',
        top: VALUE_ROW / 2,
        height: 1,
        opacity: isDark ? 0.7 : 0.5,
        backgroundColor: isDark ? palette.Darkmood_Backgrounds_tretiary : palette.Lightmood_Border_Secondary,
      },
    }),
    value: {
      type: TypographyTypes.REGULAR12,
      color: isDark ? palette.Darkmood_Content_tretiary : palette.Lightmood_Content_Secondary,
      // Keeps the digits legible where the chart runs through them.
      style: {
        paddingHorizontal: 3,
        marginHorizontal: -3,
        borderRadius: 4,
        backgroundColor: `${isDark ? palette.Darkmood_Backgrounds_primary : palette.Lightmood_Backgrounds_primary}99`,
      },
    },
  };
};
