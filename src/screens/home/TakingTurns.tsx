import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutUp } from 'react-native-reanimated';

import { useIsScreenShown } from '@/hooks/useIsScreenShown';

const SLIDE_MS = 1000;
const REST_MS = 2500;

/** Shows one of its children after the other; each pushes the last one up. */
export default function TakingTurns({ children }: { children: ReactNode[] }) {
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
      entering={turn ? SlideInDown.duration(SLIDE_MS) : undefined}
      exiting={SlideOutUp.duration(SLIDE_MS)}
      style={styles.line}
    >
      {children[turn % children.length]}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0 } });
