import { createContext, startTransition, useContext, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollViewProps, type ViewProps } from 'react-native';

import { createTurns } from '@/hooks/createTurns';
import { measured } from '@/hooks/measured';
import { useCalm } from '@/hooks/useCalm';
import { useInSight, type Sight } from '@/hooks/useInSight';
import { useColors } from '@/theme';

import { FollowedScroll } from './FollowedScroll';

/** The part of a page in sight, measured from the top of its reader. What is above `near` will soon be in sight. */
export const PageSight = createContext<Sight & { near: number }>({ from: 0, to: Infinity, near: Infinity });
/** Draws the parts one after another: drawn together, they would block touches until all are done. */
const DrawingTurns = createContext(createTurns());

interface LongPageProps extends Omit<ScrollViewProps, 'onScroll'> {
  /** Given for a page that is much lower than the window. */
  height?: number;
  /** Told how far down the page is. */
  onMove?: (top: number) => void;
}

/** A page that scrolls, and tells its parts what is seen of them. */
export function LongPage({ height: known, onMove, ...scrollView }: LongPageProps) {
  const { height: windowHeight } = useWindowDimensions();
  const [height, setHeight] = useState(known ?? windowHeight);
  const { sight, moveTo } = useInSight('y', STEP, height);
  const follow = (top: number) => {
    moveTo(top);
    onMove?.(top);
  };
  // Once somebody scrolls, the next screenful is drawn ahead.
  const near = sight.to > height ? sight.to + height : sight.to;
  const [takeTurn] = useState(createTurns);

  return (
    <DrawingTurns value={takeTurn}>
      <PageSight value={{ ...sight, near }}>
        <FollowedScroll
          {...scrollView}
          onLayout={measured((layout) => setHeight(layout.height))}
          onMove={follow}
        />
      </PageSight>
    </DrawingTurns>
  );
}

/**
 * A part further down a page. It is drawn when it comes near, or when the app is idle. Until then it is as high as a
 * screen, and whoever gets there sooner sees placeholders.
 */
export function LatePart({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const { height } = useWindowDimensions();
  const { from, to, near } = useContext(PageSight);
  const [top, setTop] = useState(Infinity);
  const [isNear, setIsNear] = useState(false);
  if (!isNear && near > top) setIsNear(true);
  const isCalm = useCalm();
  const isDrawn = useTurn(isNear || isCalm);

  return (
    <PageSight value={{ from: from - top, to: to - top, near: near - top }}>
      <View onLayout={measured(({ y }) => setTop(y))} style={isDrawn ? style : { height }}>
        {isDrawn ? children : isNear && <ToCome height={height} />}
      </View>
    </PageSight>
  );
}

/** Turns true once it is wanted, for one part of a page after the other. */
function useTurn(isWanted: boolean) {
  const takeTurn = useContext(DrawingTurns);
  const [isMine, setIsMine] = useState(false);
  const isWaiting = isWanted && !isMine;

  useEffect(
    () => (isWaiting ? takeTurn(() => startTransition(() => setIsMine(true))) : undefined),
    [isWaiting, takeTurn],
  );
  return isMine;
}

/** Made of plain boxes, not of a skeleton that glows: it has to be drawn before all else. */
function ToCome({ height }: { height: number }) {
  const { field } = useColors();
  return (
    <View style={[styles.toCome, { height }]} aria-hidden>
      {CARDS.map((key) => (
        <View key={key} style={[styles.card, { backgroundColor: field }]} />
      ))}
    </View>
  );
}

const STEP = 100;
/** More than a screen holds. */
const CARDS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

const styles = StyleSheet.create({
  toCome: { gap: 24, paddingHorizontal: 16, overflow: 'hidden' },
  card: { height: 120, borderRadius: 10 },
});
