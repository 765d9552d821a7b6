import { useEffect, useState, type ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

const REVEAL_MS = 600;

/**
 * How much of the charts is uncovered, from 0 to 1. They unroll together when the first prices arrive. After that it is
 * undefined: a list of charts scrolls smoothly only without animations.
 */
export function useReveal(isReady: boolean): SharedValue<number> | undefined {
  const reveal = useSharedValue(0);
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    reveal.set(withTiming(1, { duration: REVEAL_MS }));
    const timer = setTimeout(() => setIsDone(true), REVEAL_MS + 100);
    return () => clearTimeout(timer);
  }, [isReady, reveal]);
  return isDone ? undefined : reveal;
}

interface UnrolledProps {
  reveal?: SharedValue<number>;
  width: number;
  children: ReactNode;
}

/** Shows a chart from its left edge up to the share that has unrolled. */
export function Unrolled({ reveal, width, children }: UnrolledProps) {
  if (!reveal) return children;
  return (
    <Unrolling reveal={reveal} width={width}>
      {children}
    </Unrolling>
  );
}

function Unrolling({ reveal, width, children }: Required<UnrolledProps>) {
  const style = useAnimatedStyle(() => ({ width: reveal.get() * width }));
  return <Animated.View style={[clipped, style]}>{children}</Animated.View>;
}

const clipped = { overflow: 'hidden' } as const;
