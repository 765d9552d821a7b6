import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

/** A layer that fades in and out slowly, without work for the JavaScript thread. */
export const Glowing = ({ children }: PropsWithChildren) => (
  <Animated.View style={[StyleSheet.absoluteFill, glow.layer]}>{children}</Animated.View>
);

const glow = css.create({
  layer: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 900,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
