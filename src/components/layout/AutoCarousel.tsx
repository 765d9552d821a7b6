import { Children, isValidElement, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { letGoOfPress } from '@/components/controls/letGoOfPress';
import { PlaceKeys } from '@/components/controls/PlaceKeys';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';

import { followSwipe, noteMoment, speedOf, swipeTarget, type Trail } from './swipes';

interface AutoCarouselProps {
  /** What a screen reader calls the cards. */
  label: string;
  width: number;
  height: number;
  /** One card each, as large as the carousel. */
  children: ReactNode;
}

/** How long a card stands before the next one comes up by itself, and how long that takes. */
const TURN_MS = 3000;
const MOVE_MS = 1000;
const RELEASE_MS = 300;
const GAP = 10;
/** Of a card that has gone. */
const SMALL = 0.9;

/**
 * Cards in one place, of which the next one comes up from below by itself or by a swipe; after the last one the first.
 * They rest while nobody sees them.
 */
export function AutoCarousel({ label, width, height, children }: AutoCarouselProps) {
  const cards = Children.toArray(children);
  const count = cards.length;
  const window = useWindowDimensions();
  const frame = useRef<View>(null);
  const isScreenShown = useIsScreenShown();
  const [isHeld, setIsHeld] = useState(false);

  /** It counts on beyond the last card. */
  const [turn, setTurn] = useState(0);
  const shown = cardAt(turn, count);
  const place = useSharedValue(0);
  const start = useSharedValue(0);
  const trail = useSharedValue<Trail>([noteMoment(0), noteMoment(0)]);

  const turnTo = (next: number) => {
    setTurn(next);
    place.set(withTiming(next, { duration: MOVE_MS }));
  };
  const goOn = useEffectEvent(() =>
    // It may have been scrolled away.
    frame.current?.measureInWindow((left, top, ownWidth, ownHeight) => {
      const isInWindow =
        top < window.height && top + ownHeight > 0 && left < window.width && left + ownWidth > 0;
      if (isInWindow) turnTo(turn + 1);
    }),
  );
  useEffect(() => {
    if (count < 2 || !isScreenShown || isHeld) return;
    const timer = setInterval(() => goOn(), TURN_MS);
    return () => clearInterval(timer);
  }, [count, isScreenShown, isHeld, turn]);

  const drag = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetY([-5, 5])
    .failOffsetX([-100, 100])
    .onStart(() => {
      const at = place.get();
      start.set(at);
      trail.set([noteMoment(at), noteMoment(at)]);
      scheduleOnRN(letGoOfPress);
      scheduleOnRN(setIsHeld, true);
    })
    .onUpdate(({ translationY }) => {
      place.set(start.get() - translationY / height);
      trail.set(followSwipe(trail.get(), place.get()));
    })
    .onEnd(() => {
      const before = Math.round(start.get()) - 1;
      const position = place.get() - before;
      const speed = speedOf(trail.get(), place.get());
      // There is always one card before and one after.
      const target = before + swipeTarget({ from: 1, position, speed, count: 3, isLong: false });
      place.set(withTiming(target, { duration: RELEASE_MS }));
      scheduleOnRN(setTurn, target);
    })
    .onFinalize(() => scheduleOnRN(setIsHeld, false));

  return (
    <View ref={frame} collapsable={false}>
      {count > 1 && (
        <PlaceKeys
          label={label}
          place={shown}
          count={count}
          onMove={(card) => turnTo(turn + card - shown)}
          isVertical
        />
      )}
      <GestureDetector gesture={drag} touchAction="pan-x">
        <View style={[styles.frame, { width, height }]}>
          {cards.map((card, index) => (
            <Card
              key={isValidElement(card) ? card.key : index}
              {...{ index, count, place, height }}
              isShown={index === shown}
            >
              {isNextTo(index, shown, count) && card}
            </Card>
          ))}
        </View>
      </GestureDetector>
    </View>
  );
}

interface CardProps {
  index: number;
  count: number;
  place: SharedValue<number>;
  height: number;
  isShown: boolean;
  children: ReactNode;
}

function Card({ index, count, place, height, isShown, children }: CardProps) {
  const motion = useAnimatedStyle(() => {
    // The nearer way around: half of the others wait below, and half have gone above.
    const way = cardAt(index - place.get() + count / 2, count) - count / 2;
    const away = Math.max(-1, Math.min(1, way));
    return {
      transform: [{ translateY: away * (height + GAP) }, { scale: 1 - Math.abs(away) * (1 - SMALL) }],
    };
  });

  return (
    <Animated.View style={[styles.card, motion]} aria-hidden={!isShown}>
      {children}
    </Animated.View>
  );
}

/** Turns without end, over a few cards. */
function cardAt(turn: number, count: number) {
  'worklet';
  return ((turn % count) + count) % count;
}

/** The others can't come up with the next turn: whatever moves on them rests. */
const isNextTo = (card: number, shown: number, count: number) =>
  [-1, 0, 1].some((step) => cardAt(shown + step, count) === card);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  card: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
