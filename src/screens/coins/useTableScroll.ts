import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

/** Tells a table's own header and the tab bar how far the table has been scrolled. */
export function useTableScroll() {
  const scrollOffset = useSharedValue(0);
  const { onScroll: moveTabBar } = useAnimTabNavigator();

  const onScroll = useAnimatedScrollHandler({
    onScroll: (event) => {
      scrollOffset.value = event.contentOffset.y;
      moveTabBar(event);
    },
  });
  return { scrollOffset, onScroll };
}
