import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

export interface ScaledProps {
  scale: number;
  /** Milliseconds of each change of scale. */
  duration: number;
  children: ReactNode;
}

/** Grows or shrinks its children smoothly to the scale that it is given. */
export function Scaled({ scale, duration, children }: ScaledProps) {
  const style = useAnimatedStyle(() => ({ transform: [{ scale: withTiming(scale, { duration }) }] }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
