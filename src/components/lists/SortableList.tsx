import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { letGoOfPress } from '@/components/controls/letGoOfPress';
import { PlaceKeys } from '@/components/controls/PlaceKeys';
import { useKeepTouches } from '@/components/controls/useKeepTouches';
import { lightHaptic } from '@/platform/haptics';

import { moveRow, placeRows, scrollAtEdge, type RowPlaces } from './rowPlaces';

interface SortableListProps<Item> {
  data: readonly Item[];
  keyOf: (item: Item) => string | number;
  renderItem: (item: Item) => ReactNode;
  rowHeight: number;
  /** While it is false, the rows stay where they are. */
  isSortable?: boolean;
  /** What a screen reader calls a row that it can move. */
  labelOf: (item: Item) => string;
  /** Called with all items in their new order when a row has been moved. */
  onOrderChange: (items: Item[]) => void;
  /** Below the last row. */
  footer?: ReactNode;
}

/** Rows that a long press lifts and a finger, a mouse, the arrow keys or a screen reader brings to another place. */
export function SortableList<Item>({
  data,
  keyOf,
  renderItem,
  rowHeight,
  isSortable = true,
  labelOf,
  onOrderChange,
  footer,
}: SortableListProps<Item>) {
  const keys = data.map((item) => String(keyOf(item)));
  const allKeys = keys.join();
  const places = useSharedValue(placeRows(keys));
  const takeOver = useEffectEvent(() => places.set(placeRows(keys)));
  useEffect(() => takeOver(), [allKeys]);

  const held = useSharedValue<Held | undefined>(undefined);
  const list = useAnimatedRef<Animated.ScrollView>();
  const listHeight = useSharedValue(0);
  const scrolled = useScrollOffset(list);
  const touched = useKeepTouches(() => held.get() !== undefined);

  const heldTop = useDerivedValue(() => {
    const { top, pull, scrolledAtStart } = held.get() ?? NOTHING_HELD;
    return top + pull + scrolled.get() - scrolledAtStart;
  });
  // A copy of what the reaction uses goes to the other thread: this number, not all of `data`.
  const lastPlace = data.length - 1;
  useAnimatedReaction(
    () => Math.max(0, Math.min(lastPlace, Math.round(heldTop.get() / rowHeight))),
    (place) => {
      const { key } = held.get() ?? NOTHING_HELD;
      if (key !== undefined) places.set(moveRow(places.get(), key, place));
    },
  );

  const scrollBy = (distance: number) =>
    list.current?.scrollTo({ y: scrolled.get() + distance, animated: false });
  const edgeScrolling = useFrameCallback(() => {
    const distance = scrollAtEdge(heldTop.get() - scrolled.get(), rowHeight, listHeight.get());
    if (distance) scheduleOnRN(scrollBy, distance);
  }, false);

  const order = (next: RowPlaces) => {
    const placeOf = (item: Item) => next[String(keyOf(item))] ?? 0;
    const items = [...data].sort((a, b) => placeOf(a) - placeOf(b));
    if (items.some((item, index) => item !== data[index])) onOrderChange(items);
  };
  const lift = () => {
    letGoOfPress();
    lightHaptic();
    edgeScrolling.setActive(true);
  };
  const drop = () => {
    edgeScrolling.setActive(false);
    order(places.get());
  };

  return (
    <Animated.ScrollView
      ref={list}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => listHeight.set(nativeEvent.layout.height)}
    >
      <View ref={touched} style={{ height: data.length * rowHeight }}>
        {data.map((item, index) => {
          const id = keys[index] ?? '';
          return (
            <SortableRow
              key={id}
              {...{ id, index, rowHeight, isSortable, places, held, heldTop, scrolled }}
              onLift={lift}
              onDrop={drop}
            >
              {renderItem(item)}
              {isSortable && (
                <PlaceKeys
                  label={labelOf(item)}
                  place={index}
                  count={data.length}
                  onMove={(place) => order(moveRow(places.get(), id, place))}
                  isVertical
                />
              )}
            </SortableRow>
          );
        })}
      </View>
      {footer}
    </Animated.ScrollView>
  );
}

interface SortableRowProps {
  id: string;
  index: number;
  rowHeight: number;
  isSortable: boolean;
  places: SharedValue<RowPlaces>;
  held: SharedValue<Held | undefined>;
  heldTop: SharedValue<number>;
  scrolled: SharedValue<number>;
  onLift: () => void;
  onDrop: () => void;
  children: ReactNode;
}

/** Follows the finger while it is held, and glides to its place otherwise. */
function SortableRow({
  id,
  index,
  rowHeight,
  isSortable,
  places,
  held,
  heldTop,
  scrolled,
  onLift,
  onDrop,
  children,
}: SortableRowProps) {
  const top = useSharedValue(index * rowHeight);
  const scale = useSharedValue(1);

  useAnimatedReaction(
    () => {
      const isHeld = held.get()?.key === id;
      return { isHeld, wanted: isHeld ? heldTop.get() : (places.get()[id] ?? index) * rowHeight };
    },
    ({ isHeld, wanted }, before) => {
      if (isHeld !== before?.isHeld) scale.set(withTiming(isHeld ? LIFTED : 1, GLIDE));
      if (isHeld) top.set(wanted);
      else if (wanted !== before?.wanted) top.set(withTiming(wanted, GLIDE));
    },
  );

  const drag = Gesture.Pan()
    .enabled(isSortable)
    .activateAfterLongPress(HOLD_MS)
    .onStart(() => {
      held.set({ key: id, top: top.get(), pull: 0, scrolledAtStart: scrolled.get() });
      scheduleOnRN(onLift);
    })
    .onUpdate(({ translationY }) => {
      const row = held.get();
      if (row) held.set({ ...row, pull: translationY });
    })
    .onFinalize(() => {
      if (held.get()?.key !== id) return;
      held.set(undefined);
      scheduleOnRN(onDrop);
    });

  const motion = useAnimatedStyle(() => ({
    // Above its neighbours until it has landed.
    zIndex: scale.get() > 1 ? 1 : 0,
    transform: [{ translateY: top.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={[styles.row, { height: rowHeight }, motion]}>{children}</Animated.View>
    </GestureDetector>
  );
}

interface Held {
  key?: string;
  /** Where the row stood when it was lifted, and how far the finger has gone since. */
  top: number;
  pull: number;
  scrolledAtStart: number;
}

const NOTHING_HELD: Held = { top: 0, pull: 0, scrolledAtStart: 0 };
const HOLD_MS = 300;
const LIFTED = 1.05;
const GLIDE = { duration: 200 };

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
