import { useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TAB_BAR_MOVE_MS } from '@/hooks/readScrollTurn';
import { TabBarHideProgressContext } from '@/hooks/useAnimTabNavigator';
import { isIphone } from '@/platform/device';

export interface HidingBarProps {
  /** How far the bar moves down until it is out of sight. */
  depth: number;
  children: ReactNode;
}

/**
 * Holds a bar over the end of a list, and takes it away while the list scrolls down. It comes back for whoever reaches it
 * with a keyboard.
 */
export function HidingBar({ depth, children }: HidingBarProps) {
  const hideProgress = useContext(TabBarHideProgressContext);
  const motion = useAnimatedStyle(() => {
    const progress = hideProgress?.value ?? 0;
    return {
      opacity: isIphone ? 1 : Math.max(0, interpolate(progress, [0, 0.25], [1, 0])),
      transform: [{ translateY: interpolate(progress, [0, 1], [1, depth]) }],
    };
  });

  const show = () => hideProgress?.set(withTiming(0, { duration: TAB_BAR_MOVE_MS }));
  return (
    <Animated.View onFocus={show} style={[styles.bar, motion]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
