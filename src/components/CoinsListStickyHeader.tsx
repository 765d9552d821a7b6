import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';

import { AnimatedFlashList } from './AnimatedFlashList';

export interface CoinsListStickyHeaderProps<Item> {
  /** Scrolls away with the rows. */
  HeaderComponent: ReactElement;
  /** Stays at the top. */
  ListHeaderComponent: ReactElement;
  /** Where the list stands; the scroll handler of the list keeps it. */
  scrollOffset: SharedValue<number>;
  listProps: FlashListProps<Item>;
  ref?: Ref<FlashListRef<Item>>;
}

/** A list under two headers, of which the lower one stays in sight. */
export function CoinsListStickyHeader<Item>({
  HeaderComponent,
  ListHeaderComponent,
  scrollOffset,
  listProps,
  ref,
}: CoinsListStickyHeaderProps<Item>) {
  const headerHeight = useSharedValue(0);
  const stickyStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, scrollOffset.get() - headerHeight.get()) }],
  }));

  return (
    <AnimatedFlashList
      ref={ref}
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
      {...listProps}
    />
  );
}

const ABOVE_ROWS = { zIndex: 1 };
// Keeps the scroll bar from jumping into the middle of the screen.
const SCROLL_INDICATOR_INSETS = { right: 1 };
