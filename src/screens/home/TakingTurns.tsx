import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { useIsScreenShown } from '@/hooks/useIsScreenShown';

const SLIDE_MS = 1000;
const REST_MS = 2500;

const slide = (from: number, to: number) =>
  new Keyframe({
    0: { transform: [{ translateY: from }] },
    100: { transform: [{ translateY: to }] },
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
    <Animated.View
      key={turn}
      entering={turn ? slide(height, 0) : undefined}
      exiting={slide(0, -height)}
      style={styles.line}
    >
      {children[turn % children.length]}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0 } });
