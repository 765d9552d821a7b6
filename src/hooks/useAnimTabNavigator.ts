import { createContext, useContext, useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import {
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { readScrollTurn, TAB_BAR_MOVE_MS, type ScrollPosition } from './readScrollTurn';

/** 0 while the tab bar is shown, 1 while it is hidden. Outside of the tabs there is none. */
export const TabBarHideProgressContext = createContext<SharedValue<number> | undefined>(undefined);

export const useTabBarHideProgress = () => useSharedValue(0);

const TIMING = { duration: TAB_BAR_MOVE_MS };

/** Hides the tab bar while a list scrolls down and brings it back on the way up. */
export function useAnimTabNavigator() {
  const progress = useContext(TabBarHideProgressContext);
  const turningPoint = useSharedValue(0);

  const onScroll = (scroll: ScrollPosition) => {
    'worklet';
    const goal = readScrollTurn(scroll, turningPoint.get());
    if (!progress || goal === undefined) return;
    turningPoint.set(scroll.contentOffset.y);
    if (progress.get() !== goal) progress.set(withTiming(goal, TIMING));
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
