import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { itemsInSight, useDrawn, useInSight } from '@/hooks/useInSight';

interface CardRowProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderCard: (item: Item) => ReactNode;
  cardWidth: number;
  /** The card that stands in the middle when the row is first shown. */
  first?: number;
}

/** Cards side by side across the whole screen. However many there are, only those in sight exist. */
export function CardRow<Item>({ items, keyOf, renderCard, cardWidth, first = 0 }: CardRowProps<Item>) {
  const { width } = useWindowDimensions();
  const row = useRef<ScrollView>(null);
  const itemWidth = cardWidth + 2 * MARGIN;
  const [start] = useState(() => Math.max(0, first * itemWidth + MARGIN - (width - itemWidth) / 2));
  const { sight, onScroll } = useInSight('x', itemWidth, width, start);
  const drawn = itemsInSight(useDrawn(sight, itemWidth), itemWidth, items.length);

  // Browsers don't know `contentOffset`.
  useLayoutEffect(() => {
    if (start) row.current?.scrollTo({ x: start, animated: false });
  }, [start]);

  return (
    <ScrolledRow
      ref={row}
      contentOffset={{ x: start, y: 0 }}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{ width: items.length * itemWidth + 2 * EDGE, paddingHorizontal: EDGE }}
    >
      <View style={{ width: drawn.first * itemWidth }} />
      {items.slice(drawn.first, drawn.last).map((item) => (
        <View key={keyOf(item)} style={[styles.item, { width: itemWidth }]}>
          {renderCard(item)}
        </View>
      ))}
    </ScrolledRow>
  );
}

const MARGIN = 6;
/** With the margin of the first card it is as far from the edge as all other cards of the page. */
const EDGE = 10;

const styles = StyleSheet.create({ item: { paddingHorizontal: MARGIN } });
