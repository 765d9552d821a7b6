import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import type { ChartPlot } from '@/components/chart/placePoints';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

const EDGE = 8;

interface CursorTooltipProps {
  plot: ChartPlot;
  heldPoint: SharedValue<number>;
  width: number;
  /** Below 0 it lies over the periods above the chart, which fade out meanwhile. */
  top: number;
  /** Away from the cursor, on the side with more room, where it hides nothing near it. */
  isBeside?: boolean;
}

/** A small card that goes along with the cursor and stays inside the chart. */
export function CursorTooltip({
  plot,
  heldPoint,
  width,
  top,
  isBeside = false,
  children,
}: PropsWithChildren<CursorTooltipProps>) {
  const styles = useThemeStyles(createStyles);
  const { start, step, width: room } = plot;

  const placeStyle = useAnimatedStyle(() => {
    const x = start + heldPoint.get() * step;
    const beside = x < room / 2 ? x + 2 * EDGE : x - 2 * EDGE - width;
    const left = isBeside ? beside : x - width / 2;
    return {
      opacity: heldPoint.get() < 0 ? 0 : 1,
      transform: [{ translateX: Math.min(Math.max(left, EDGE), room - width - EDGE) }],
    };
  });

  return <Animated.View style={[styles.card, { width, top }, placeStyle]}>{children}</Animated.View>;
}

const createStyles = ({ isDark }: Colors) => {
  const { palette, shadow } = StyleGuide;
  return StyleSheet.create({
    card: {
      position: 'absolute',
      left: 0,
      paddingVertical: 6,
      paddingHorizontal: 8,
      borderRadius: 8,
      pointerEvents: 'none',
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_additional : palette.white,
      ...shadow(isDark),
    },
  });
};
