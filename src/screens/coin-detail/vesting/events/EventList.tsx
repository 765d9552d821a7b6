import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import type { UtcDay } from '@/core/format';
import { measured } from '@/hooks/measured';
import { useDrawn, useInSight } from '@/hooks/useInSight';

import type { TUnlockEvent } from '../unlockEvents';

import { CoinDetailVestingEventItem } from './CoinDetailVestingEventItem';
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
  const { first, last, before, after } = placeCards(heights, useDrawn(sight, AHEAD));

  // Browsers don't know `contentOffset`.
  useLayoutEffect(() => {
    if (start) list.current?.scrollTo({ y: start, animated: false });
  }, [start]);
  useImperativeHandle(ref, () => ({
    showStart: () => list.current?.scrollTo({ y: startNow, animated: true }),
  }));

  const toggle = (day: UtcDay) =>
    setOpened(({ [day]: height, ...others }) => (height ? others : { ...others, [day]: cardHeight }));
  const keepHeight = (day: UtcDay) =>
    measured(({ height }) => {
      if (opened[day]) setOpened((known) => ({ ...known, [day]: height }));
      // Enlarged texts need higher cards.
      else setCardHeight((known) => Math.max(known, height));
    });

  return (
    <ScrollView
      ref={list}
      contentOffset={{ x: 0, y: start }}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingTop: before }}
    >
      {events.slice(first, last).map((event) => (
        <View
          key={event.day}
          onLayout={keepHeight(event.day)}
          style={[styles.item, { minHeight: cardHeight }]}
        >
          <CoinDetailVestingEventItem
            event={event}
            isOpen={Boolean(opened[event.day])}
            onToggle={() => toggle(event.day)}
          />
        </View>
      ))}
      <View style={{ height: after }} />
      <BottomSafeArea />
    </ScrollView>
  );
}

const CARD_HEIGHT = 180;
const STEP = 90;
const AHEAD = 360;

const styles = StyleSheet.create({ item: { paddingVertical: 6, paddingHorizontal: 16 } });
