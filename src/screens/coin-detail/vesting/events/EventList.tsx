import { useDeferredValue, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import type { UtcDay } from '@/core/format';
import { measured } from '@/hooks/measured';
import { useDrawn, useInSight } from '@/hooks/useInSight';

import type { TUnlockEvent } from '../unlockEvents';

import { CoinDetainVestingEventItem } from './CoinDetainVestingEventItem';
import { placeCards } from './placeCards';

export type EventListHandle = { showStart: () => void };

interface EventListProps {
  ref: Ref<EventListHandle>;
  events: TUnlockEvent[];
}

/** Unlocks one below the other, from the next one on. However many there are, only those in sight exist. */
export function EventList({ ref, events }: EventListProps) {
  const { height: windowHeight } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const [cardHeight, setCardHeight] = useState(CARD_HEIGHT);
  const [opened, setOpened] = useState<Record<UtcDay, number>>({});

  const nearest = events.findIndex(({ isNearest }) => isNearest);
  const startNow = Math.max(0, nearest * cardHeight - windowHeight / 4);
  const [start] = useState(startNow);
  const { sight, onScroll } = useInSight('y', STEP, windowHeight, start);
  const heights = events.map(({ day }) => opened[day] ?? cardHeight);
  // The cards that come near are drawn between the frames of the scrolling.
  const { first, last, before, after } = placeCards(heights, useDrawn(useDeferredValue(sight), AHEAD));

  // Cards that leave are used again for those that come.
  const slots = Math.ceil((windowHeight + 2 * (STEP + AHEAD)) / CARD_HEIGHT) + 1;

  // Browsers don't know `contentOffset`.
  useLayoutEffect(() => {
    if (start) list.current?.scrollTo({ y: start, animated: false });
  }, [start]);
  useImperativeHandle(ref, () => ({
    showStart: () => list.current?.scrollTo({ y: startNow, animated: true }),
  }));

  const toggle = (day: UtcDay) =>
    setOpened(({ [day]: height, ...others }) => (height ? others : { ...others, [day]: cardHeight }));
  const keepHeight = (day: UtcDay, isOpen: boolean, height: number) => {
    if (isOpen) setOpened((known) => ({ ...known, [day]: height }));
    // Enlarged texts need higher cards.
    else setCardHeight((known) => Math.max(known, height));
  };

  return (
    <ScrollView
      ref={list}
      contentOffset={{ x: 0, y: start }}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingTop: before }}
    >
      {events.slice(first, last).map((event, index) => (
        <EventRow
          key={(first + index) % slots}
          event={event}
          height={cardHeight}
          isOpen={event.day in opened}
          onToggle={toggle}
          onMeasure={keepHeight}
        />
      ))}
      <View style={{ height: after }} />
      <BottomSafeArea />
    </ScrollView>
  );
}

interface EventRowProps {
  event: TUnlockEvent;
  /** At least. */
  height: number;
  isOpen: boolean;
  onToggle: (day: UtcDay) => void;
  onMeasure: (day: UtcDay, isOpen: boolean, height: number) => void;
}

function EventRow({ event, height: minHeight, isOpen, onToggle, onMeasure }: EventRowProps) {
  return (
    <View
      onLayout={measured(({ height }) => onMeasure(event.day, isOpen, height))}
      style={[styles.item, { minHeight }]}
    >
      <CoinDetainVestingEventItem event={event} isOpen={isOpen} onToggle={() => onToggle(event.day)} />
    </View>
  );
}

const CARD_HEIGHT = 180;
const STEP = 180;
const AHEAD = 540;

const styles = StyleSheet.create({ item: { paddingVertical: 6, paddingHorizontal: 16 } });
