import type { ScrollViewProps } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

export interface FollowedScrollProps extends Omit<ScrollViewProps, 'onScroll'> {
  /** Told how far down it is. */
  onMove: (top: number) => void;
}

/** The scroll view of a page. Scrolling down in it hides the tab bar. */
export function FollowedScroll({ onMove, ...scrollView }: FollowedScrollProps) {
  const { onScroll } = useAnimTabNavigator();
  const scrollHandler = useAnimatedScrollHandler({
    onScroll: (scroll) => {
      onScroll(scroll);
      scheduleOnRN(onMove, scroll.contentOffset.y);
    },
  });

  return (
    <Animated.ScrollView
      {...scrollView}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      maintainVisibleContentPosition={KEEP_IN_PLACE}
    />
  );
}

/**
 * What somebody reads stays in its place when a part above it gets its height, as it does in browsers by themselves.
 * Whoever is still at the very top sees what comes there late.
 */
const KEEP_IN_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };
