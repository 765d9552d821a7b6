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
  /** A strong flick runs over several cards. They rest at the left edge, only the last one at the right. */
  isLong?: boolean;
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
  style,
  children,
}: CarouselProps) {
  const { width: windowWidth } = useWindowDimensions();
  const cards = Children.toArray(children);
  const count = cards.length;
  const width = windowWidth * 0.9;
  const step = width + GAP;
  /** The width that is left beside a card. */
  const room = windowWidth - 2 * INSET - width;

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
      const at = Math.min(place.get(), count - 1);
      start.set({ card: Math.round(at), position: at + translationX / step });
      trail.set([noteMoment(at), noteMoment(at)]);
      scheduleOnRN(letGoOfPress);
    })
    .onUpdate(({ translationX }) => {
      const wanted = start.get().position - translationX / step;
      const allowed = Math.max(0, Math.min(count - 1, wanted));
      // Beyond the ends the row follows the finger more slowly.
      place.set(allowed + (wanted - allowed) / 4);
      trail.set(followSwipe(trail.get(), place.get()));
    })
    .onEnd(() => {
      const position = place.get();
      const speed = speedOf(trail.get(), position);
      const target = swipeTarget({ from: start.get().card, position, speed, count, isLong });
      place.set(
        withSpring(target, { ...SPRING, velocity: speed }, (isAtRest) => {
          if (isAtRest && target !== index) scheduleOnRN(onIndexChange, target);
        }),
      );
    });

  const motion = useAnimatedStyle(() => {
    const at = place.get();
    const wayToLast = Math.max(0, at - count + 2);
    // In a short row cards stand in the middle, the first and the last one at their edges.
    const beforeCard = isLong ? room * wayToLast : (room / 2) * (Math.min(1, at) + wayToLast);
    return { transform: [{ translateX: (count > 1 ? beforeCard : 0) - at * step }] };
  });

  return (
    <View style={style}>
      {count > 1 && <PlaceKeys label={label} place={index} count={count} onMove={onIndexChange} />}
      <PagerFrame isOfCards>
        <View style={styles.frame}>
          <GestureDetector gesture={drag} touchAction="pan-y">
            <Animated.View style={[styles.row, motion]}>
              {cards.map((card, at) => (
                <View key={isValidElement(card) ? card.key : at} style={{ width }} aria-hidden={at !== index}>
                  {Math.abs(at - nearest) <= CARDS_AHEAD && card}
                </View>
              ))}
            </Animated.View>
          </GestureDetector>
        </View>
      </PagerFrame>
    </View>
  );
}

const GAP = 8;
/** From the edges of the screen to the first and the last card. */
const INSET = 16;
const CARDS_AHEAD = 2;
const NO_TRAIL: Trail = [
  { position: 0, time: 0 },
  { position: 0, time: 0 },
];
const SPRING = { duration: 350, dampingRatio: 1 };

const styles = StyleSheet.create({
  frame: { flexGrow: 1, overflow: 'hidden' },
  row: { flexGrow: 1, flexDirection: 'row', alignSelf: 'flex-start', gap: GAP, paddingHorizontal: INSET },
});
