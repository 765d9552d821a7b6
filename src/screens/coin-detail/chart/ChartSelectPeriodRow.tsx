import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Touchable } from '@/components/controls/Touchable';
import type { EnumPeriod } from '@/core/enums';
import type { Translate } from '@/i18n';
import { type Colors, GIVE_WAY_MS, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useChartState } from './ChartState';

const periods = [
  { period: '24H', label: '24h' },
  { period: '7D', label: '7D' },
  { period: '30D', label: '30D' },
  { period: '3M', label: '3M' },
  { period: '6M', label: '6M' },
  { period: '1Y', label: '1Y' },
  { period: 'YTD', label: 'YTD' },
  { period: 'ALL', label: 'all' },
] as const satisfies { period: EnumPeriod; label: string }[];

interface ChartSelectPeriodRowProps {
  period: EnumPeriod;
  /** Called for every press, that of the chosen period included. */
  onPress: (period: EnumPeriod) => void;
  t: Translate;
}

/** The periods of a chart. The row makes room for the cursor's texts while the cursor is held. */
export function ChartSelectPeriodRow({ period: chosen, onPress, t }: ChartSelectPeriodRowProps) {
  const styles = useThemeStyles(createStyles);
  const { heldPoint } = useChartState();
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: withTiming(heldPoint.get() < 0 ? 1 : 0, { duration: GIVE_WAY_MS }),
  }));

  return (
    <Animated.View style={[styles.row, fadeStyle]} accessibilityRole="tablist">
      {periods.map(({ period, label }) => {
        const isChosen = period === chosen;
        return (
          <Touchable
            key={period}
            onPress={() => onPress(period)}
            accessibilityRole="tab"
            aria-selected={isChosen}
            touchMargin={8}
            style={[styles.chip, isChosen && styles.chosenChip]}
          >
            <Typography
              type={TypographyTypes.SEMIBOLD12}
              numberOfLines={1}
              tone={isChosen ? 'body' : 'muted'}
            >
              {t(`COIN_WAGMI_CHART.chart_periods.${label}`)}
            </Typography>
          </Touchable>
        );
      })}
    </Animated.View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    chip: { flex: 1, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
    chosenChip: {
      backgroundColor: field,
    },
  });
