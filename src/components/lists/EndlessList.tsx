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
import { listKeyboard } from './listKeyboard';
import { RefreshControlComponent } from './RefreshControlComponent';

interface EndlessListProps<Item> {
  /** What `useCursorList`, `useFundingRoundPagination`, `usePages` or `useLoaded` gives. */
  of: LoadedRows<Item>;
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactElement;
  /** Stands for an item that is still loading. Not needed where all items are known from the start. */
  placeholder?: ReactElement;
  nothing: ReactElement;
  /** Scrolls away with the items, and is there before they are. */
  header?: ReactElement;
  /** Follows the last item, where a bar lies over the end of the list. */
  footer?: ReactElement;
  /** 0 for items that can't be pressed: the list itself then takes the focus, so that keys can scroll it. */
  tabIndex?: 0;
  /** The place of the item that the list is first shown from. */
  start?: number;
  /** For scrolling it. */
  ref?: RefObject<FlashListRef<Item> | null>;
}

/** A list whose next pages come as somebody nears its end, with all its faces and a pull to refresh. */
export function EndlessList<Item>({
  of,
  keyOf,
  renderItem,
  placeholder = NO_PLACEHOLDER,
  nothing,
  header,
  footer,
  tabIndex,
  start,
  ref: outerRef,
}: EndlessListProps<Item>) {
  const { data = [], isLoadingMore, retryMore, isRefreshing, refresh, listProps = {} } = of;
  const ownRef = useRef<FlashListRef<Item>>(null);
  const ref = outerRef ?? ownRef;
  useBeginAtTop(ref, data.length > 0);
  useKeepPlace(ref, of, keyOf);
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
      {...listKeyboard}
      ref={ref}
      tabIndex={tabIndex}
      initialScrollIndex={start}
      onScroll={scrollHandler}
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      // It stays where it is when its items are replaced or change places, and doesn't follow one of them.
      maintainVisibleContentPosition={{ disabled: true }}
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
    // A field in the header, in which somebody may be typing, stays where it is.
    if (hadItems.current && isBelowHeader(list.current))
      list.current.scrollToOffset({ offset: 0, animated: false });
    if (hasItems) hadItems.current = true;
  }, [list, hasItems]);
}

/** Whoever comes back to an item far down finds it there, however many new ones have come before it. */
function useKeepPlace<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  { data = [], isRenewing }: LoadedRows<Item>,
  keyOf: (item: Item, index: number) => string,
) {
  const last = useRef({ data, isRenewing });
  useLayoutEffect(() => {
    const { data: before, isRenewing: isRenewed } = last.current;
    last.current = { data, isRenewing };
    const { current } = list;
    if (!isRenewed || data === before || !isBelowHeader(current)) return;

    const place = current.computeVisibleIndices().startIndex;
    const item = before[place];
    // Some stand in the list several times, with a key that counts them.
    const places = data.flatMap((one, index) => (item && keyOf(one, 0) === keyOf(item, 0) ? index : []));
    const [newPlace = place] = places.sort((one, other) => Math.abs(one - place) - Math.abs(other - place));
    const [from, to] = [place, newPlace].map((index) => current.getLayout(index));
    if (!from || !to || newPlace === place) return;
    current.scrollToOffset({
      offset: current.getAbsoluteLastScrollOffset() + to.y - from.y,
      animated: false,
    });
  }, [list, data, isRenewing, keyOf]);
}

const isBelowHeader = <Item,>(list: FlashListRef<Item> | null): list is FlashListRef<Item> =>
  list !== null && list.getAbsoluteLastScrollOffset() > list.getFirstItemOffset();

/** A shorter list ends near the top of the screen, where a placeholder would only flash. */
const FULL_PAGE = 10;

const NO_PLACEHOLDER = <></>;

const PLACES = Array.from({ length: 8 }, (_, place) => place);

/** The list draws its items itself. */
const drawNothing = () => null;
