import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { useColors } from '@/theme';

import { Fading } from './Fading';

/** A dot that pulses behind the title of a tab where something is new. */
export default function NewMark() {
  const { accent } = useColors();
  const dot = [styles.dot, { backgroundColor: accent }];

  return (
    <Fading style={styles.place} aria-hidden>
      <Animated.View style={[dot, pulse.dot]} />
      <View style={styles.ring}>
        <Animated.View style={[dot, pulse.ring]} />
      </View>
    </Fading>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 6, right: 2, paddingTop: 4, paddingLeft: 4, pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4 },
  ring: { position: 'absolute', top: 4, left: 4 },
});

const beat = {
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease',
} as const;

/** The dot swells a little, and a ring leaves it. */
const pulse = css.create({
  dot: {
    ...beat,
    animationName: {
      '0%': { transform: [{ scale: 1 }] },
      '20%': { transform: [{ scale: 1.15 }] },
      '100%': { transform: [{ scale: 1 }] },
    },
  },
  ring: {
    ...beat,
    animationName: {
      '0%': { opacity: 0.625, transform: [{ scale: 1 }] },
      '20%': { opacity: 0.5, transform: [{ scale: 1.15 }] },
      '100%': { opacity: 0, transform: [{ scale: 2.2 }] },
    },
  },
});
