import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import type { FollowedScrollProps } from '@/components/layout/FollowedScroll';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

/** A browser has no other thread for this, so the first screen needn't wait for the package that would use one. */
export function FollowedScroll({ onMove, ...scrollView }: FollowedScrollProps) {
  const { onScroll } = useAnimTabNavigator();
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll(nativeEvent);
    onMove(nativeEvent.contentOffset.y);
  };

  return <ScrollView {...scrollView} onScroll={follow} scrollEventThrottle={16} />;
}
