import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View, type RefreshControlProps } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { ListReports } from '@/hooks/loaded';
import { isNearEnd, type ScrollPosition } from '@/hooks/readScrollTurn';

import { AnimatedFlashList } from './AnimatedFlashList';
import { listKeyboard } from './listKeyboard';
import { RowContext } from './RowContext';

export interface CoinsListStickyHeaderProps<Row> {
  /** Scrolls away with the rows. */
  HeaderComponent?: ReactElement;
  /** Stays at the top. */
  ListHeaderComponent?: ReactElement;
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactElement;
  /** Tells what a row shows, whichever record of it. */
  keyOf?: (row: Row) => string | number;
  /** Such rows stay at the top while those under them scroll. There is no other header there then. */
  isTitle?: (row: Row) => boolean;
  /** How far the rows are from the edges of the screen. */
  inset: number;
  /** The height of an ordinary row, if it isn't that of a coin's. A browser first draws as many as fill the screen. */
  rowHeight?: number;
  /** In place of the rows while there are none. */
  empty: ReactElement;
  footer?: ReactElement;
  refreshControl: ReactElement<RefreshControlProps>;
  /** A worklet that follows the scrolling. */
  onScroll: (scroll: ScrollPosition) => void;
  /** The handlers that load the next page. */
  listProps?: Partial<ListReports>;
  /** What the rows answer: when it changes, the list is shown from its first row. */
  question?: string;
}

/** The frame of a table: rows under two headers, of which the lower one stays in sight. */
export function CoinsListStickyHeader<Row>({
  HeaderComponent,
  ListHeaderComponent,
  rows,
  renderRow,
  keyOf,
  isTitle,
  inset,
  empty,
  footer,
  refreshControl,
  onScroll,
  listProps = {},
  question,
}: CoinsListStickyHeaderProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  const scrollOffset = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const follow = (scroll: ScrollPosition) => listProps.onScroll?.({ nativeEvent: scroll });
  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset, contentSize, layoutMeasurement }) => {
      const scroll = { contentOffset, contentSize, layoutMeasurement };
      scrollOffset.value = contentOffset.y;
      onScroll(scroll);
      if (isNearEnd(scroll)) scheduleOnRN(follow, scroll);
    },
  });
  const pinnedStyle = useAnimatedStyle(() => {
    const offset = scrollOffset.get();
    // Phones round to pixels: after a new question the list begins with its titles, and this copy still stands there.
    const isPinned = offset > 0 && offset >= headerHeight.get() - 1;
    return { transform: [{ translateY: isPinned ? 0 : OUT_OF_SIGHT }] };
  });

  useEffect(() => {
    const offset = Math.min(scrollOffset.get(), headerHeight.get());
    list.current?.scrollToOffset({ offset, animated: false });
  }, [question, scrollOffset, headerHeight]);

  return (
    <View style={styles.frame}>
      <AnimatedFlashList
        {...listProps}
        {...listKeyboard}
        ref={list}
        data={rows}
        renderItem={({ item, index }) => (
          <View style={{ paddingHorizontal: inset }}>
            <RowContext value={keyOf ? keyOf(item) : item}>{renderRow(item, index)}</RowContext>
          </View>
        )}
        stickyHeaderIndices={isTitle && rows.flatMap((row, index) => (isTitle(row) ? index : []))}
        scrollIndicatorInsets={SCROLL_INDICATOR_INSETS}
        ListHeaderComponent={
          <>
            <View onLayout={({ nativeEvent }) => headerHeight.set(nativeEvent.layout.height)}>
              {HeaderComponent}
            </View>
            {ListHeaderComponent}
          </>
        }
        ListEmptyComponent={empty}
        ListFooterComponent={footer}
        refreshControl={refreshControl}
        onScroll={scrollHandler}
      />
      {ListHeaderComponent && (
        // The titles scroll away with the rows, and this copy stands in their place from then on: titles that followed
        // the scrolling would tremble, and a touch would miss them. Screen readers have those in the list.
        <Animated.View style={[styles.pinned, pinnedStyle]} aria-hidden>
          {ListHeaderComponent}
        </Animated.View>
      )}
    </View>
  );
}

const OUT_OF_SIGHT = -10_000;
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
// Keeps the scroll bar from jumping into the middle of the screen.
const SCROLL_INDICATOR_INSETS = { right: 1 };
