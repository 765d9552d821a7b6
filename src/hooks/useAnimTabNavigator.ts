import { createContext, useContext, useEffect } from 'react';
import { Keyboard } from 'react-native';
import {
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { isAndroid } from '@/platform/device';

import { ListPlaceContext } from './listPlace';
import { readScrollTurn, TAB_BAR_MOVE_MS, type ScrollPosition } from './readScrollTurn';

/** 0 while the tab bar is shown, 1 while it is hidden. Outside of the tabs there is none. */
export const TabBarHideProgressContext = createContext<SharedValue<number> | undefined>(undefined);

export const useTabBarHideProgress = () => useSharedValue(0);

const TIMING = { duration: TAB_BAR_MOVE_MS };

/**
 * Makes room for a list: the tab bar hides while it scrolls down and comes back on the way up, and the head of a page
 * folds away. Every list and page calls it by itself.
 */
export function useAnimTabNavigator() {
  const progress = useContext(TabBarHideProgressContext);
  const place = useContext(ListPlaceContext);
  const turningPoint = useSharedValue(0);

  const onScroll = (scroll: ScrollPosition) => {
    'worklet';
    place?.set(scroll.contentOffset.y);
    const goal = readScrollTurn(scroll, turningPoint.get());
    if (!progress || goal === undefined) return;
    turningPoint.set(scroll.contentOffset.y);
    if (progress.get() !== goal) progress.set(withTiming(goal, TIMING));
  };
  const scrollHandler = useAnimatedScrollHandler({ onScroll });

  useEffect(() => {
    // On iOS the keyboard covers the bar by itself.
    if (!progress || !isAndroid) return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => progress.set(1)),
      Keyboard.addListener('keyboardDidHide', () => progress.set(withTiming(0, TIMING))),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [progress]);

  return { scrollHandler, onScroll };
}
