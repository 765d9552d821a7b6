import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import type { ScrollPosition } from '@/hooks/readScrollTurn';

import { AnimatedFlashList } from './AnimatedFlashList';
import { row } from './listStyles';

/** A row that shows more than the others, and how much higher that makes it. */
export type OpenRow = { index: number; extraHeight: number };

export interface CoinsListStickyHeaderProps<Item> {
  /** Scrolls away with the rows. */
  HeaderComponent: ReactElement;
  /** Stays at the top. */
  ListHeaderComponent: ReactElement;
  /** Follows the scrolling beside the drawing: a worklet. */
  onScroll?: (scroll: ScrollPosition) => void;
  /** What the rows answer: when it changes, the list is shown from its top. */
  question?: string;
  /** The address of a row's picture, which a browser fetches before the row comes. */
  pictureOf?: (item: Item) => string | undefined;
  /** Browsers place the rows by their heights; on phones each takes its own. */
  openRow?: OpenRow;
  /** The rows have the height of a `ListComponent`, and are kept off the edges here. */
  listProps: Pick<FlashListProps<Item>, 'data' | 'renderItem' | 'refreshControl' | 'onEndReached'> & {
    ListEmptyComponent?: ReactElement | null;
    ListFooterComponent?: ReactElement | null;
  };
}

/** A list under two headers, of which the lower one stays in sight. */
export function CoinsListStickyHeader<Item>({
  HeaderComponent,
  ListHeaderComponent,
  onScroll,
  question,
  listProps,
}: CoinsListStickyHeaderProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const scrollOffset = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler({
    onScroll: (event) => {
      scrollOffset.value = event.contentOffset.y;
      onScroll?.(event);
    },
  });
  const stickyStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, scrollOffset.get() - headerHeight.get()) }],
  }));

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [question]);

  return (
    <AnimatedFlashList
      ref={list}
      scrollIndicatorInsets={SCROLL_INDICATOR_INSETS}
      ListHeaderComponentStyle={ABOVE_ROWS}
      ListHeaderComponent={
        <>
          <View onLayout={({ nativeEvent }) => headerHeight.set(nativeEvent.layout.height)}>
            {HeaderComponent}
          </View>
          <Animated.View style={stickyStyle}>{ListHeaderComponent}</Animated.View>
        </>
      }
      onScroll={scrollHandler}
      {...listProps}
      renderItem={(info) => <View style={INSET}>{listProps.renderItem?.(info)}</View>}
    />
  );
}

const INSET = { paddingHorizontal: row.inset };
const ABOVE_ROWS = { zIndex: 1 };
// Keeps the scroll bar from jumping into the middle of the screen.
const SCROLL_INDICATOR_INSETS = { right: 1 };
