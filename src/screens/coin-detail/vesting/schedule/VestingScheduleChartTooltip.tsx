import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useKeepTouches } from '@/components/controls/useKeepTouches';
import { LiveText } from '@/components/layout/LiveText';
import { formatUtcMonth, type UtcDay } from '@/core/format';
import { useCalm } from '@/hooks/useCalm';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { chartWorkletFormatPrice } from '../../chart/useChartWorklet';
import type { ChartSeries } from '../scheduleChart';
import { useVestingModel } from '../VestingContext';
import { MONTHS_LEFT } from './ScheduleFrame';
import { turnedTouch } from './turnedTouch';

interface VestingScheduleChartTooltipProps {
  months: UtcDay[];
  series: ChartSeries[];
  width: number;
  height: number;
}

/** The turned chart tells how much has been released by the month under a finger that rests on it. */
export function VestingScheduleChartTooltip({
  months,
  series,
  width,
  height,
  children,
}: PropsWithChildren<VestingScheduleChartTooltipProps>) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { supply } = useVestingModel();
  const window = useWindowDimensions();
  const month = useSharedValue(NONE);
  const place = useSharedValue({ x: 0, y: 0 });
  const touched = useKeepTouches(() => month.get() !== NONE);
  // A line for each allocation takes longer to draw than the chart itself. A finger that comes before they are there
  // has to rest first, which is time enough.
  const [isTouched, setIsTouched] = useState(false);
  const hasLines = useCalm() || isTouched;

  const shortSide = Math.min(window.width, window.height);
  const longSide = Math.max(window.width, window.height);
  const columns = Math.max(1, Math.ceil(series.length / LINES));
  const columnWidth = Math.min(COLUMN_WIDTH, (longSide - 2 * EDGE) / columns);
  const boxWidth = columns * columnWidth;
  const boxHeight = HEADER_HEIGHT + Math.min(LINES, series.length) * LINE_HEIGHT;
  const count = months.length;

  const follow = (touch: { x: number; y: number; absoluteX: number }) => {
    'worklet';
    const { x, y } = turnedTouch(touch, width);
    if (x < 0 || x > width || y < 0 || y > height) {
      month.set(NONE);
      return;
    }
    month.set(Math.min(count - 1, Math.floor((x / width) * count)));
    // The page is turned: how far a finger is from its top, is measured across the phone.
    const fromTop = Math.min(1, Math.max(0, touch.absoluteX - TITLE_HEIGHT) / (shortSide - TITLE_HEIGHT));
    const beside = x < width / 2 ? x + BESIDE : x - BESIDE - boxWidth;
    // A wide box finds room only over the finger and the names.
    const left = Math.max(EDGE - MONTHS_LEFT, Math.min(width - boxWidth, beside));
    place.set({ x: left, y: y - boxHeight * fromTop });
  };
  const hold = Gesture.Pan()
    .activateAfterLongPress(HOLD_MS)
    .onBegin(() => scheduleOnRN(setIsTouched, true))
    .onStart(follow)
    // A finger that has left the chart has to rest on it again.
    .onUpdate((touch) => month.get() !== NONE && follow(touch))
    .onFinalize(() => month.set(NONE));

  const boxStyle = useAnimatedStyle(() => ({
    opacity: month.get() === NONE || !hasLines ? 0 : 1,
    transform: [{ translateX: place.get().x }, { translateY: place.get().y }],
  }));

  const names = months.map(formatUtcMonth);
  const shares = months.map((_, index) =>
    Math.min(100, (series.reduce((sum, { tokens }) => sum + (tokens[index] ?? 0), 0) / supply) * 100),
  );
  const label = t('coinVesting.totalUnlocked');
  const header = useDerivedValue(() => {
    const at = month.get();
    return at === NONE ? '' : `${names[at]} ${label}: ${shares[at]?.toFixed(2)}%`;
  });

  return (
    <GestureDetector gesture={hold}>
      <View ref={touched} style={styles.area}>
        {children}
        <Animated.View style={[styles.box, { width: boxWidth, height: boxHeight }, boxStyle]} aria-hidden>
          <LiveText text={header} type={TypographyTypes.SEMIBOLD12} style={styles.header} />
          <View style={styles.lines}>
            {hasLines &&
              series.map((one, index) => (
                <SeriesLine
                  key={index}
                  series={one}
                  month={month}
                  supply={supply}
                  width={columnWidth - LINE_INSET}
                />
              ))}
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

interface SeriesLineProps {
  series: ChartSeries;
  month: SharedValue<number>;
  supply: number;
  width: number;
}

function SeriesLine({ series: { name, color, tokens }, month, supply, width }: SeriesLineProps) {
  const styles = useThemeStyles(createStyles);
  const text = useDerivedValue(() => {
    const value = tokens[month.get()] ?? 0;
    const amount = chartWorkletFormatPrice({ value, preSymbol: '', formatSymbols: ['K'] });
    return `${((value / supply) * 100).toFixed(2)}% (${amount})`;
  });

  return (
    <View style={[styles.line, { width }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Typography
        type={TypographyTypes.REGULAR11}
        allowFontScaling={false}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Typography>
      <LiveText text={text} type={TypographyTypes.REGULAR11} style={styles.value} />
    </View>
  );
}

const NONE = -1;
const HOLD_MS = 500;
const BESIDE = 24;
/** As many as fit on the short side of a phone; more allocations stand in further columns. */
const LINES = 14;
const LINE_HEIGHT = 16;
const HEADER_HEIGHT = 34;
const COLUMN_WIDTH = 290;
const LINE_INSET = 22;
/** Between the box and the ends of the screen. */
const EDGE = 8;
/** The chart scrolls below it. */
const TITLE_HEIGHT = 48;

const createStyles = ({ text, card, border }: Colors) =>
  StyleSheet.create({
    area: { flex: 1 },
    box: {
      position: 'absolute',
      left: 0,
      top: 0,
      paddingHorizontal: 10,
      paddingVertical: 6,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: border,
      backgroundColor: card,
      pointerEvents: 'none',
    },
    header: { height: 20, color: text },
    lines: { flex: 1, flexWrap: 'wrap', columnGap: 12 },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: LINE_HEIGHT,
    },
    dot: { width: 6, height: 6, borderRadius: 3 },
    name: { flex: 1, color: text },
    // Wide enough for every figure: iPhones would give it the width of the one before.
    value: { width: 108, color: text, textAlign: 'right' },
  });
