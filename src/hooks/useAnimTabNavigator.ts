import { createContext, useContext, useEffect } from 'react';
import { Keyboard, Platform, type NativeScrollEvent } from 'react-native';
import {
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

/** 0 while the tab bar is shown, 1 while it is hidden. Outside of the tabs there is none. */
export const TabBarHideProgressContext = createContext<SharedValue<number> | undefined>(undefined);

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

const TURN_DISTANCE = 20;
const TIMING = { duration: 250 };

/** Hides the tab bar while a list scrolls down and brings it back on the way up. */
export function useAnimTabNavigator() {
  const progress = useContext(TabBarHideProgressContext);
  const turningPoint = useSharedValue(0);

  const onScroll = ({ contentOffset, contentSize, layoutMeasurement }: Scroll) => {
    'worklet';
    const { y } = contentOffset;
    if (!progress || y + layoutMeasurement.height > contentSize.height) return;

    if (y > 0 && y - turningPoint.value > TURN_DISTANCE) {
      if (progress.value < 1) progress.set(withTiming(1, TIMING));
      turningPoint.value = y;
    } else if (turningPoint.value - y > TURN_DISTANCE) {
      if (progress.value > 0) progress.set(withTiming(0, TIMING));
      turningPoint.value = y;
    }
  };
  const scrollHandler = useAnimatedScrollHandler({ onScroll });

  useEffect(() => {
    // On iOS the keyboard covers the bar by itself.
    if (!progress || Platform.OS !== 'android') return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => progress.set(1)),
      Keyboard.addListener('keyboardDidHide', () => progress.set(withTiming(0, TIMING))),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [progress]);

  return { scrollHandler, onScroll };
}
