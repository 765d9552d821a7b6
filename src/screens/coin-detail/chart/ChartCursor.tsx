import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import type { ChartPlot } from '@/components/chart/placePoints';
import { useKeepTouches } from '@/components/controls/useKeepTouches';
import { type Colors, useThemeStyles } from '@/theme';

import { NOT_HELD } from './ChartState';

const HOLD_MS = 300;

interface ChartCursorProps {
  plot: ChartPlot;
  heldPoint: SharedValue<number>;
  /** What the cursor says; it lies above the crosshair. */
  tooltip: ReactNode;
}

/** The chart that a finger can read: held for a moment, it leads a crosshair from point to point. */
export function ChartCursor({ plot, heldPoint, tooltip, children }: PropsWithChildren<ChartCursorProps>) {
  const styles = useThemeStyles(createStyles);
  const touched = useKeepTouches(() => heldPoint.get() >= 0);
  const { start, step, heights } = plot;

  const follow = ({ x }: { x: number }) => {
    'worklet';
    const point = step ? Math.round((x - start) / step) : 0;
    heldPoint.set(Math.min(Math.max(point, 0), heights.length - 1));
  };
  const hold = Gesture.Pan()
    .activateAfterLongPress(HOLD_MS)
    .onStart(follow)
    .onUpdate(follow)
    .onFinalize(() => heldPoint.set(NOT_HELD));

  const columnStyle = useAnimatedStyle(() => ({
    opacity: heldPoint.get() < 0 ? 0 : 1,
    transform: [{ translateX: start + heldPoint.get() * step }],
  }));
  const rowStyle = useAnimatedStyle(() => ({
    opacity: heldPoint.get() < 0 ? 0 : 1,
    transform: [{ translateY: heights[heldPoint.get()] ?? 0 }],
  }));
  const dotStyle = useAnimatedStyle(() => ({
    opacity: heldPoint.get() < 0 ? 0 : 1,
    transform: [
      { translateX: start + heldPoint.get() * step },
      { translateY: heights[heldPoint.get()] ?? 0 },
    ],
  }));

  return (
    <GestureDetector gesture={hold} touchAction="pan-y">
      <View ref={touched}>
        {children}
        <View style={styles.layer} aria-hidden>
          <Animated.View style={[styles.column, columnStyle]} />
          <Animated.View style={[styles.row, rowStyle]} />
          <Animated.View style={[styles.dot, dotStyle]} />
        </View>
        {tooltip}
      </View>
    </GestureDetector>
  );
}

const createStyles = ({ bodyText }: Colors) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
    column: { position: 'absolute', top: 0, bottom: 0, left: -0.5, width: 1, backgroundColor: bodyText },
    row: { position: 'absolute', left: 0, right: 0, top: -0.5, height: 1, backgroundColor: bodyText },
    dot: {
      position: 'absolute',
      left: -4,
      top: -4,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: bodyText,
    },
  });
