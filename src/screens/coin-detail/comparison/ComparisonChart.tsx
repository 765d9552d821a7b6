import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ChartLine } from '@/components/chart/ChartLine';
import { placePoints } from '@/components/chart/placePoints';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { chartBox } from '../chart/chartBox';
import { ChartDates } from '../chart/ChartDates';
import { useGetChartLabels, type LinePoint } from '../chart/chartLabels';
import { ChartValues } from '../chart/ChartValues';
import { useWidthOfValues } from '../chart/edgeValues';
import { WaterMark } from '../chart/WaterMark';
import { useCoinColors } from './useCoinColors';

export const COMPARISON_HEIGHT = 310;

interface ComparisonChartProps {
  lines: [LinePoint[], LinePoint[]];
  period: EnumPeriod;
  isLoading: boolean;
}

/** Two lines on the same dates, each between its own lowest and highest value. */
export function ComparisonChart({ lines, period, isLoading }: ComparisonChartProps) {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const colors = useCoinColors();
  const labels = [useLineLabels(lines[0]), useLineLabels(lines[1])] as const;

  const sides = { left: useWidthOfValues(labels[0].value), right: useWidthOfValues(labels[1].value) };

  // The first coin lies above, unless it is the younger one.
  const isFirstYounger = (lines[0][0]?.value ?? 0) < 0;
  const order = isFirstYounger ? ([0, 1] as const) : ([1, 0] as const);

  return (
    <View style={styles.chart}>
      <WaterMark />
      {order.map((side, layer) => {
        const line = lines[side];
        const plot = placePoints(
          line.map(({ value }) => value),
          chartBox(width, sides, COMPARISON_HEIGHT),
        );
        // What stands for the time before the coin's first price isn't drawn.
        const from = Math.max(
          line.findIndex(({ value }) => value > 0),
          0,
        );
        return (
          <View key={side} style={StyleSheet.absoluteFill}>
            <ChartValues
              isLoading={isLoading}
              labels={labels[side]}
              sides={sides}
              position={side ? 'right' : 'left'}
              isHideLine={layer > 0}
            />
            <ChartLine plot={plot} color={colors[side]} from={from} />
            {side === 0 && !isLoading && (
              <ChartDates
                plot={plot}
                period={period}
                labels={labels[side]}
                dotColor={colors[side]}
                from={from}
              />
            )}
          </View>
        );
      })}
      <ActivityIndicatorComponent
        isVisible={isLoading}
        wrapper={{ type: 'absolute', style: styles.loading }}
      />
    </View>
  );
}

const useLineLabels = (line: LinePoint[]) =>
  useGetChartLabels({ chartType: EnumCoinChartType.chart, chartLineData: line, chartCandleData: [] });

const createStyles = ({ isDark }: Colors) =>
  StyleSheet.create({
    // From edge to edge of the sheet, with room below for the dates.
    chart: { height: COMPARISON_HEIGHT, marginHorizontal: -16, marginBottom: 20 },
    loading: {
      backgroundColor: isDark ? StyleGuide.palette.transparent2 : StyleGuide.palette.white10Custom,
    },
  });
