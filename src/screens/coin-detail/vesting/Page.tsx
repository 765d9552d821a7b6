import { createContext, useContext, useDeferredValue, useState, type PropsWithChildren } from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

import { measured } from '@/hooks/measured';
import { useCalm } from '@/hooks/useCalm';

import { useInSight, type Sight } from './useInSight';

/** What is seen of a page, from the upper edge of whatever reads it. */
export const PageSight = createContext<Sight>({ from: 0, to: Infinity });

/** A page that scrolls, and tells its parts what is seen of them. */
export function Page(props: ScrollViewProps) {
  const { sight, onScroll } = useInSight('y', STEP);
  return (
    <PageSight value={sight}>
      <ScrollView onScroll={onScroll} scrollEventThrottle={16} {...props} />
    </PageSight>
  );
}

/** A part further down a page. It is drawn when it comes near or when nothing moves; until then its room is kept. */
export function LatePart({ height, children }: PropsWithChildren<{ height: number }>) {
  const { from, to } = useContext(PageSight);
  const [top, setTop] = useState(Infinity);
  const [isNear, setIsNear] = useState(false);
  if (!isNear && to + AHEAD > top) setIsNear(true);
  const isCalm = useCalm();
  const isDrawn = useDeferredValue(isNear || isCalm, false);

  return (
    <PageSight value={{ from: from - top, to: to - top }}>
      <View onLayout={measured(({ y }) => setTop(y))} style={!isDrawn && { height }}>
        {isDrawn && children}
      </View>
    </PageSight>
  );
}

const STEP = 100;
const AHEAD = 100;
