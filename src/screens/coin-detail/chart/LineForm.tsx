import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { ChartLine } from '@/components/chart/ChartLine';
import { lineColors } from '@/components/chart/lineColors';
import { placePoints, type ChartPlot } from '@/components/chart/placePoints';
import { LiveText } from '@/components/layout/LiveText';
import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { lightHaptic } from '@/platform/haptics';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { chartBox } from './chartBox';
import { ChartCursor } from './ChartCursor';
import { ChartDates } from './ChartDates';
import { useGetChartLabels, type LinePoint } from './chartLabels';
import { useChartState } from './ChartState';
import { ChartValues } from './ChartValues';
import { CursorTooltip } from './CursorTooltip';
import { EDGE, useWidthOfValues, writeValue } from './edgeValues';
import { useChartWorklet, widthOfPrices } from './useChartWorklet';

interface LineFormProps {
  points: LinePoint[];
  period: EnumPeriod;
  width: number;
  isLoading: boolean;
  isSettling: boolean;
}

/** Between two taps under the finger. */
const TAP_MS = 50;
const PLACEHOLDER = [{ timestamp: 0, value: 0 }];

/** A coin's history as a line, with the level that it started from. */
export function LineForm({ points, period, width, isLoading, isSettling }: LineFormProps) {
  const styles = useThemeStyles(createStyles);
  const isDark = useGetRAppSchemaIsDark();
  const { heldPoint } = useChartState();
  const labels = useGetChartLabels({
    chartType: EnumCoinChartType.chart,
    chartLineData: points,
    chartCandleData: [],
  });
  const { chartWorkletFormatPrice, lineChartWorkletFormatDate } = useChartWorklet({
    period,
    lineChartData: points,
  });

  const drawn = points.length ? points : PLACEHOLDER;
  const values = drawn.map(({ value }) => value);
  const timestamps = drawn.map(({ timestamp }) => timestamp);
  const sides = { right: useWidthOfValues(labels.value) };
  const plot = placePoints(values, chartBox(width, sides));
  const first = values[0] ?? 0;
  const { line, fill } = lineColors((values.at(-1) ?? 0) < first, isDark);

  const price = useDerivedValue(() => {
    const value = values[heldPoint.get()];
    return value === undefined ? '' : chartWorkletFormatPrice({ value });
  });
  const date = useDerivedValue(() => {
    const value = timestamps[heldPoint.get()];
    return value === undefined ? '' : lineChartWorkletFormatDate({ value });
  });
  const tappedAt = useSharedValue(0);
  useAnimatedReaction(
    () => heldPoint.get(),
    (point, previous) => {
      if (point < 0 || previous === null || point === previous) return;
      // A finger passes a point or more with every frame: a tap for each would be one long buzz.
      if (Date.now() - tappedAt.get() < TAP_MS) return;
      tappedAt.set(Date.now());
      scheduleOnRN(lightHaptic);
    },
  );

  return (
    <ChartCursor
      plot={plot}
      heldPoint={heldPoint}
      tooltip={
        <CursorTooltip
          plot={plot}
          heldPoint={heldPoint}
          width={Math.max(104, 16 + widthOfPrices(values, 9))}
          top={-46}
        >
          <LiveText text={price} type={TypographyTypes.SEMIBOLD14} style={styles.price} />
          <LiveText text={date} type={TypographyTypes.REGULAR12} style={styles.date} />
        </CursorTooltip>
      }
    >
      <ChartLine plot={plot} fill={isSettling ? undefined : fill}>
        {!isSettling && points.length > 1 && (
          <Line x2={width - EDGE} y1={plot.heights[0]} y2={plot.heights[0]} {...styles.base} />
        )}
      </ChartLine>
      <HeldLine plot={plot} heldPoint={heldPoint} color={line} />
      <ChartValues
        isLoading={isLoading}
        labels={labels}
        sides={sides}
        tagged={first > 0 ? first : undefined}
      />
      {!isLoading && <ChartDates plot={plot} period={period} labels={labels} dotColor={line} />}
      {!isLoading && first > 0 && (
        <View style={[styles.first, { top: plot.heights[0] }]}>
          <Typography {...styles.firstText}>{writeValue(first, '$')}</Typography>
        </View>
      )}
    </ChartCursor>
  );
}

interface HeldLineProps {
  plot: ChartPlot;
  heldPoint: SharedValue<number>;
  color: string;
}

/** While a finger holds the chart, the line has its colour only up to there. */
function HeldLine({ plot, heldPoint, color }: HeldLineProps) {
  const isDark = useGetRAppSchemaIsDark();
  const { width, start, step } = plot;
  const passed = useAnimatedStyle(() => ({
    width: heldPoint.get() < 0 ? width : start + heldPoint.get() * step,
  }));
  const whole = useAnimatedStyle(() => ({ opacity: heldPoint.get() < 0 ? 0 : 1 }));

  return (
    <>
      <Animated.View style={[layer, whole]}>
        <ChartLine plot={plot} color={isDark ? 'rgba(255,255,255,0.2)' : 'rgba(0,0,0,0.5)'} />
      </Animated.View>
      <Animated.View style={[layer, passed]}>
        <ChartLine plot={plot} color={color} />
      </Animated.View>
    </>
  );
}

const layer = { position: 'absolute', top: 0, left: 0, overflow: 'hidden' } as const;

const createStyles = ({ text, quietText, field }: Colors) => ({
  ...StyleSheet.create({
    first: {
      position: 'absolute',
      // At the end of its line, where the chart itself doesn't reach; its digits stand below those of the others.
      right: EDGE - 6,
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: 8,
      transform: [{ translateY: '-50%' }],
      pointerEvents: 'none',
      backgroundColor: field,
    },
    price: {
      textAlign: 'center',
      color: text,
    },
    date: { textAlign: 'center', color: quietText },
  }),
  base: { stroke: quietText, strokeDasharray: '5 5' },
  firstText: { type: TypographyTypes.REGULAR10, color: quietText },
});
