import { Children, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cubicBezier,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { letGoOfPress } from '@/components/controls/letGoOfPress';
import { PlaceKeys } from '@/components/controls/PlaceKeys';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { isReadAloud } from '@/platform/screenReader';

import { SolidView } from './SolidView';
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
/** The scale of a card that has moved away. */
const SMALL = 0.9;

/**
 * Cards in one place, of which the next one comes up from below by itself or by a swipe; after the last one the first.
 * They rest while nobody sees them, and while a screen reader is on: it would lose the card that it reads.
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
  const [moveMs, setMoveMs] = useState(MOVE_MS);
  const shown = cardAt(turn, count);
  /** How far the finger has moved the cards, in points. */
  const dragged = useSharedValue(0);
  const trail = useSharedValue<Trail>([noteMoment(0), noteMoment(0)]);

  const turnTo = (next: number, duration = MOVE_MS) => {
    setMoveMs(duration);
    setTurn(next);
  };
  const goOn = useEffectEvent(async () => {
    if (await isReadAloud()) return;
    // It may have been scrolled away.
    frame.current?.measureInWindow((left, top, ownWidth, ownHeight) => {
      const isInWindow =
        top < window.height && top + ownHeight > 0 && left < window.width && left + ownWidth > 0;
      if (isInWindow) turnTo(turn + 1);
    });
  });
  useEffect(() => {
    if (count < 2 || !isScreenShown || isHeld) return;
    const timer = setInterval(() => goOn(), TURN_MS);
    return () => clearInterval(timer);
  }, [count, isScreenShown, isHeld, turn]);

  const letGo = (step: number) => {
    // The cards go on from where the finger has left them.
    turnTo(turn + step, RELEASE_MS);
    dragged.set(withTiming(0, { duration: RELEASE_MS, easing: Easing.bezier(...CURVE) }));
  };

  const drag = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetY([-5, 5])
    .failOffsetX([-100, 100])
    .onStart(() => {
      trail.set([noteMoment(1), noteMoment(1)]);
      scheduleOnRN(letGoOfPress);
      scheduleOnRN(setIsHeld, true);
    })
    .onUpdate(({ translationY }) => {
      dragged.set(Math.max(-height, Math.min(height, translationY)));
      trail.set(followSwipe(trail.get(), 1 - dragged.get() / height));
    })
    .onEnd(() => {
      // There is always one card before and one after.
      const position = 1 - dragged.get() / height;
      const speed = speedOf(trail.get(), position);
      scheduleOnRN(letGo, swipeTarget({ from: 1, position, speed, count: 3, isLong: false }) - 1);
    })
    .onFinalize(() => scheduleOnRN(setIsHeld, false));
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: dragged.get() }] }));

  return (
    <SolidView ref={frame}>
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
          <Animated.View style={[styles.card, motion]}>
            {(count > 1 ? [turn - 1, turn, turn + 1] : [turn]).map((place) => (
              <Animated.View
                key={place}
                style={[
                  styles.card,
                  MOTION,
                  { transitionDuration: moveMs },
                  {
                    transform: [
                      { translateY: (place - turn) * (height + GAP) },
                      { scale: place === turn ? 1 : SMALL },
                    ],
                  },
                ]}
                aria-hidden={place !== turn}
              >
                {cards[cardAt(place, count)]}
              </Animated.View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
    </SolidView>
  );
}

/** Which card is shown: the turns are counted on without end, in both directions. */
const cardAt = (turn: number, count: number) => ((turn % count) + count) % count;

const CURVE = [0.4, 0, 0.2, 1] as const;
/** Moves the cards without the JavaScript thread, which may be drawing a list meanwhile. */
const MOTION = { transitionProperty: 'transform', transitionTimingFunction: cubicBezier(...CURVE) } as const;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  card: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
