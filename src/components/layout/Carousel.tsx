import { Children, isValidElement, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { letGoOfPress } from '@/components/controls/letGoOfPress';
import { PlaceKeys } from '@/components/controls/PlaceKeys';

import { PagerFrame } from './PagerFrame';
import { followSwipe, noteMoment, speedOf, swipeTarget, type Trail } from './swipes';

interface CarouselProps {
  /** The card in sight. When it changes, the row glides to the new one. */
  index: number;
  /** Called with the card on which a swipe came to rest. */
  onIndexChange: (index: number) => void;
  /** What a screen reader calls the row of cards. */
  label: string;
  /** Follows the cards while they move, with fractions: for `PaginationDots`. */
  position?: SharedValue<number>;
  /** A long row of small cards: it rests with a whole one at its edge, and a strong flick runs over several. */
  isLong?: boolean;
  cardWidth?: number;
  gap?: number;
  /** From the edges of the screen to the first and the last card. */
  inset?: number;
  style?: StyleProp<ViewStyle>;
  /** One card each. Those far from sight are not drawn, so the row needs a card or a style that gives its height. */
  children: ReactNode;
}

/** Cards side by side, the next one partly in sight. They snap, and a swipe on them never turns the tabs around. */
export function Carousel({
  index,
  onIndexChange,
  label,
  position,
  isLong = false,
  cardWidth,
  gap = 8,
  inset = 16,
  style,
  children,
}: CarouselProps) {
  const { width: windowWidth } = useWindowDimensions();
  const cards = Children.toArray(children);
  const count = cards.length;
  const width = cardWidth ?? windowWidth * 0.9;
  const step = width + gap;
  /** The width that is left beside a card. */
  const room = windowWidth - 2 * inset - width;
  /** How far the row moves until its last card is whole. */
  const wayToEnd = Math.max(0, (count - 1) * step - room);
  /** The card at the left edge when the last one is whole. */
  const last = isLong ? Math.ceil(wayToEnd / step) : count - 1;
  const cardsAhead = isLong ? Math.ceil(windowWidth / step) : CARDS_AHEAD;

  const ownPosition = useSharedValue(index);
  const place = position ?? ownPosition;
  /** The card and the position at which the finger took over. */
  const start = useSharedValue({ card: index, position: index });
  const trail = useSharedValue<Trail>(NO_TRAIL);
  const [nearest, setNearest] = useState(index);

  const glideTo = (card: number) => {
    if (Math.round(place.get()) !== card) place.set(withSpring(card, SPRING));
  };
  const showFirst = useEffectEvent(() => place.set(index));
  const follow = useEffectEvent(glideTo);
  useEffect(() => showFirst(), []);
  useEffect(() => follow(index), [index]);

  useAnimatedReaction(
    () => Math.round(place.get()),
    (card, before) => {
      if (card !== before) scheduleOnRN(setNearest, card);
    },
  );

  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onStart(({ translationX }) => {
      const at = Math.min(place.get(), last);
      start.set({ card: Math.round(at), position: at + translationX / step });
      trail.set([noteMoment(at), noteMoment(at)]);
      scheduleOnRN(letGoOfPress);
    })
    .onUpdate(({ translationX }) => {
      const wanted = start.get().position - translationX / step;
      const allowed = Math.max(0, Math.min(last, wanted));
      // Beyond the ends the row follows the finger more slowly.
      place.set(allowed + (wanted - allowed) / 4);
      trail.set(followSwipe(trail.get(), place.get()));
    })
    .onEnd(() => {
      const position = place.get();
      const speed = speedOf(trail.get(), position);
      const target = swipeTarget({ from: start.get().card, position, speed, count: last + 1, isLong });
      place.set(
        withSpring(target, { ...SPRING, velocity: speed }, (isAtRest) => {
          if (isAtRest && target !== index) scheduleOnRN(onIndexChange, target);
        }),
      );
    });

  const motion = useAnimatedStyle(() => {
    const at = place.get();
    if (isLong) {
      // The last step is a short one.
      const whole = Math.max(0, last - 1);
      const short = Math.min(1, Math.max(0, at - whole)) * (wayToEnd - whole * step);
      return { transform: [{ translateX: -Math.min(at, whole) * step - short }] };
    }
    // Cards stand in the middle, the first and the last one at their edges.
    const beforeCard = (room / 2) * (Math.min(1, at) + Math.max(0, at - count + 2));
    return { transform: [{ translateX: (count > 1 ? beforeCard : 0) - at * step }] };
  });

  return (
    <View style={style}>
      {count > 1 && <PlaceKeys label={label} place={index} count={count} onMove={onIndexChange} />}
      <PagerFrame isOfCards>
        <View style={styles.frame}>
          <GestureDetector gesture={drag} touchAction="pan-y">
            <Animated.View style={[styles.row, { gap, paddingHorizontal: inset }, motion]}>
              {cards.map((card, at) => (
                <View key={isValidElement(card) ? card.key : at} style={{ width }} aria-hidden={at !== index}>
                  {Math.abs(at - nearest) <= cardsAhead && card}
                </View>
              ))}
            </Animated.View>
          </GestureDetector>
        </View>
      </PagerFrame>
    </View>
  );
}

const CARDS_AHEAD = 2;
const NO_TRAIL: Trail = [
  { position: 0, time: 0 },
  { position: 0, time: 0 },
];
const SPRING = { duration: 350, dampingRatio: 1 };

const styles = StyleSheet.create({
  frame: { flexGrow: 1, overflow: 'hidden' },
  row: { flexGrow: 1, flexDirection: 'row', alignSelf: 'flex-start' },
});
