import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  Keyframe,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useIsScreenShown } from '@/hooks/useIsScreenShown';

const SLIDE_MS = 1000;
const REST_MS = 2500;

const slideOut = (height: number) =>
  new Keyframe({
    0: { transform: [{ translateY: 0 }] },
    100: { transform: [{ translateY: -height }] },
  }).duration(SLIDE_MS);

/** Shows one of its children after the other, all of the same height; each pushes the last one up. */
export default function TakingTurns({ height, children }: { height: number; children: ReactNode[] }) {
  const isShown = useIsScreenShown();
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    if (!isShown) return;
    const timer = setInterval(() => setTurn((last) => last + 1), REST_MS + SLIDE_MS);
    return () => clearInterval(timer);
  }, [isShown]);

  return (
    <Animated.View key={turn} exiting={slideOut(height)} style={styles.line}>
      <Rising from={turn ? height : 0}>{children[turn % children.length]}</Rising>
    </Animated.View>
  );
}

/** No keyframes: some seconds after theirs, a browser moves the line to where the page was, which may have glided away. */
function Rising({ from, children }: { from: number; children: ReactNode }) {
  const below = useSharedValue(from);
  useEffect(() => below.set(withTiming(0, { duration: SLIDE_MS, easing: Easing.linear })), [below]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: below.get() }] }));
  return <Animated.View style={place}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0 } });
