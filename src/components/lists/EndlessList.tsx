import type { FlashListRef } from '@shopify/flash-list';
import { cloneElement, useLayoutEffect, useRef, type ReactElement, type RefObject } from 'react';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Faces } from '@/components/loaded/Faces';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import type { LoadedRows } from '@/hooks/loaded';
import { isNearEnd, type ScrollPosition } from '@/hooks/readScrollTurn';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

import { AnimatedFlashList } from './AnimatedFlashList';
import { RefreshControlComponent } from './RefreshControlComponent';

interface EndlessListProps<Item> {
  /** What `useCursorList`, `useFundingRoundPagination`, `usePages` or `useLoaded` gives. */
  of: LoadedRows<Item>;
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactElement;
  /** Stands for an item that is on its way; where the items are known already, none ever is. */
  placeholder?: ReactElement;
  nothing: ReactElement;
  /** Scrolls away with the items, and is there before they are. */
  header?: ReactElement;
  /** Follows the last item, where a bar lies over the end of the list. */
  footer?: ReactElement;
  /** The place of the item that the list is first shown from. */
  start?: number;
  /** Scrolls it. */
  ref?: RefObject<FlashListRef<Item> | null>;
}

/** A list whose next pages come as somebody nears its end, with all its faces and a pull to refresh. */
export function EndlessList<Item>({
  of,
  keyOf,
  renderItem,
  placeholder = <></>,
  nothing,
  header,
  footer,
  start,
  ref: outerRef,
}: EndlessListProps<Item>) {
  const { data = [], isLoadingMore, retryMore, isRefreshing, refresh, listProps = {} } = of;
  const ownRef = useRef<FlashListRef<Item>>(null);
  const ref = outerRef ?? ownRef;
  useBeginAtTop(ref, data.length > 0);
  const { onScroll } = useAnimTabNavigator();
  const follow = (scroll: ScrollPosition) => listProps.onScroll?.({ nativeEvent: scroll });
  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset, contentSize, layoutMeasurement }) => {
      const scroll = { contentOffset, contentSize, layoutMeasurement };
      onScroll(scroll);
      if (isNearEnd(scroll)) scheduleOnRN(follow, scroll);
    },
  });

  return (
    <AnimatedFlashList
      {...listProps}
      ref={ref}
      initialScrollIndex={start}
      onScroll={scrollHandler}
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      keyboardDismissMode="on-drag"
      // It stays where it is when its items are replaced or change places, and doesn't follow one of them.
      maintainVisibleContentPosition={{ disabled: true }}
      // Under a search field, the first tap already counts.
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControlComponent refreshing={isRefreshing} onRefresh={refresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Faces
          of={of}
          skeleton={<>{PLACES.map((place) => cloneElement(placeholder, { key: place }))}</>}
          nothing={nothing}
          isPart
        >
          {drawNothing}
        </Faces>
      }
      ListFooterComponent={
        <>
          {retryMore ? (
            <NotLoaded onRetry={retryMore} isPart />
          ) : (
            isLoadingMore && data.length >= FULL_PAGE && placeholder
          )}
          {footer}
          <BottomSafeArea />
        </>
      }
    />
  );
}

/** Whoever has scrolled and asks for other items finds the first of them, not those that far down. */
function useBeginAtTop<Item>(list: RefObject<FlashListRef<Item> | null>, hasItems: boolean) {
  const hadItems = useRef(false);
  useLayoutEffect(() => {
    const { current } = list;
    // A field in the header, in which somebody may be typing, stays where it is.
    const isBelowHeader = current && current.getAbsoluteLastScrollOffset() > current.getFirstItemOffset();
    if (hadItems.current && isBelowHeader) current.scrollToOffset({ offset: 0, animated: false });
    hadItems.current ||= hasItems;
  }, [list, hasItems]);
}

/** A shorter list ends near the top of the screen, where a placeholder would only flash. */
const FULL_PAGE = 10;

const PLACES = Array.from({ length: 8 }, (_, place) => place);

/** The items stand in the list itself. */
const drawNothing = () => null;
