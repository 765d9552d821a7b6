import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { LEG_MS, wayOf } from './wayOf';

export type MovingBackgroundProps = PropsWithChildren<{
  /** The place of its card. */
  index: number;
  presses: number;
}>;

const LEG = { duration: LEG_MS, easing: Easing.linear };

/** What lies behind the first cards moves a little at each press, and back. */
export const MovingBackground = ({ index, presses, children }: MovingBackgroundProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, useAnimations(index, presses)]}>{children}</Animated.View>
);

function useAnimations(index: number, presses: number) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const move = useEffectEvent(() => {
    const way = wayOf(index);
    x.set(withSequence(withTiming(way.x, LEG), withTiming(0, LEG)));
    y.set(withSequence(withTiming(way.y, LEG), withTiming(0, LEG)));
  });
  useEffect(() => {
    if (presses) move();
  }, [presses]);
  // The first one is stretched at its top; the others are moved.
  return useAnimatedStyle(() =>
    index === 0 ? { top: y.get() } : { transform: [{ translateX: x.get() }, { translateY: y.get() }] },
  );
}
