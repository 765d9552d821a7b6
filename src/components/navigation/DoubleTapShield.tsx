import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { uncoverings } from '@/platform/uncoverings';

const DOUBLE_TAP_MS = 300;

/** For a moment it catches the second tap of a double tap, which wasn't meant for what the first has uncovered. */
export function DoubleTapShield({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={[StyleSheet.absoluteFill, styles.shield, style]} />;
}

/** For what lies over the whole app: the double tap that closes it presses nothing below. */
export function useShieldBelow(isOpen = true) {
  useEffect(() => (isOpen ? () => uncoverings.notify() : undefined), [isOpen]);
}

/** Above all screens, whenever something that covered them has closed. */
export function AppShield() {
  const [times, setTimes] = useState(0);
  useEffect(() => uncoverings.add(() => setTimes((before) => before + 1)), []);
  return times > 0 && <DoubleTapShield key={times} />;
}

const styles = StyleSheet.create({
  // Too faint to be seen. Phones leave out a view without any colour, or let gestures pass through it.
  shield: { backgroundColor: 'rgba(0, 0, 0, 0.004)', pointerEvents: 'auto' },
});
