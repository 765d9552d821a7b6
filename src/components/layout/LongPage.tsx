import { createContext, useContext, useDeferredValue, useState } from 'react';
import { useWindowDimensions, View, type ScrollViewProps, type ViewProps } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { measured } from '@/hooks/measured';
import type { ScrollPosition } from '@/hooks/readScrollTurn';
import { useCalm } from '@/hooks/useCalm';
import { useInSight, type Sight } from '@/hooks/useInSight';

/** What is seen of a page, from the upper edge of whatever reads it. */
export const PageSight = createContext<Sight>({ from: 0, to: Infinity });

interface LongPageProps extends Omit<ScrollViewProps, 'onScroll'> {
  /** Follows the scrolling beside the drawing: a worklet. */
  onScroll?: (scroll: ScrollPosition) => void;
  /** Told how far down the page is. */
  onMove?: (top: number) => void;
}

/** A page that scrolls, and tells its parts what is seen of them. */
export function LongPage({ onScroll, onMove, ...scrollView }: LongPageProps) {
  const { height: screen } = useWindowDimensions();
  const [height, setHeight] = useState(screen);
  const { sight, moveTo } = useInSight('y', STEP);
  const follow = (top: number) => {
    moveTo(top);
    onMove?.(top);
  };
  const scrollHandler = useAnimatedScrollHandler({
    onScroll: (scroll) => {
      onScroll?.(scroll);
      scheduleOnRN(follow, scroll.contentOffset.y);
    },
  });
  // Who begins to scroll finds the next screen drawn.
  const ahead = sight.to > screen ? height : 0;

  return (
    <PageSight value={{ from: sight.from, to: sight.to - screen + height + ahead }}>
      <Animated.ScrollView
        {...scrollView}
        onLayout={measured((layout) => setHeight(layout.height))}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
      />
    </PageSight>
  );
}

interface LatePartProps extends ViewProps {
  /** About as high as it turns out. */
  height: number;
}

/** A part further down a page. It is drawn when it comes near or when nothing moves; until then its room is kept. */
export function LatePart({ height, style, onLayout, children }: LatePartProps) {
  const { from, to } = useContext(PageSight);
  const [top, setTop] = useState(Infinity);
  const [isNear, setIsNear] = useState(false);
  if (!isNear && to > top) setIsNear(true);
  const isCalm = useCalm();
  const isDrawn = useDeferredValue(isNear || isCalm, false);

  const keepTop = measured(({ y }) => setTop(y));

  return (
    <PageSight value={{ from: from - top, to: to - top }}>
      <View
        onLayout={(event) => {
          keepTop(event);
          onLayout?.(event);
        }}
        style={isDrawn ? style : { height }}
      >
        {isDrawn && children}
      </View>
    </PageSight>
  );
}

const STEP = 200;
