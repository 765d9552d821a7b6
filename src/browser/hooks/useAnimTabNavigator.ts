import { createContext, useContext, useRef, useState } from 'react';

import { ListPlaceContext } from '@/hooks/listPlace';
import { readScrollTurn, type ScrollPosition } from '@/hooks/readScrollTurn';
import { createListeners } from '@/platform/listeners';

/** In a browser only the goal is told: the way there is a transition, which runs however busy the page is. */
const createProgress = () => {
  const { add, notify } = createListeners<number>();
  return { follow: add, set: notify };
};

export const TabBarHideProgressContext = createContext<ReturnType<typeof createProgress> | undefined>(
  undefined,
);

export const useTabBarHideProgress = () => useState(createProgress)[0];

export function useAnimTabNavigator() {
  const progress = useContext(TabBarHideProgressContext);
  const place = useContext(ListPlaceContext);
  const turningPoint = useRef(0);

  const onScroll = (scroll: ScrollPosition) => {
    place?.set(scroll.contentOffset.y);
    const goal = readScrollTurn(scroll, turningPoint.current);
    if (goal === undefined) return;
    turningPoint.current = scroll.contentOffset.y;
    progress?.set(goal);
  };
  const scrollHandler = ({ nativeEvent }: { nativeEvent: ScrollPosition }) => onScroll(nativeEvent);

  return { scrollHandler, onScroll };
}
