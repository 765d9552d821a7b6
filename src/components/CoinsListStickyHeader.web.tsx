/*
 * Puts both headers, the rows and the footer into one scroll view, with the rows left to
 * `RecycledRows`. Without data or `renderItem` the list's empty component takes their place.
 */
import { useEffect, useRef } from 'react';
import Animated from 'react-native-reanimated';

import type { CoinsListStickyHeaderProps } from './CoinsListStickyHeader';
import { findScroller } from './findScroller';
import { RecycledRows } from './RecycledRows';

/** The browser holds the lower header in place by itself, however busy the page is. */
export function CoinsListStickyHeader<Item>({
  HeaderComponent,
  ListHeaderComponent,
  question,
  listProps,
}: CoinsListStickyHeaderProps<Item>) {
  // Besides these, only the empty and footer components are read from `listProps`; other list
  // settings have no effect here.
  const { data, renderItem, refreshControl, onScroll, onEndReached } = listProps;
  const top = useRef<HTMLDivElement>(null);

  // A changed `question` starts again from the top. The scroller is looked up from the first
  // header's element, which exists only after mounting.
  useEffect(() => {
    const scroller = findScroller(top.current);
    if (scroller) scroller.scrollTop = 0;
  }, [question]);

  return (
    <Animated.ScrollView refreshControl={refreshControl} onScroll={onScroll}>
      <div ref={top}>{HeaderComponent}</div>
      <div style={{ position: 'sticky', top: 0, zIndex: 1 }}>{ListHeaderComponent}</div>
      {data?.length && renderItem ? (
        <RecycledRows
          data={data}
          renderItem={renderItem}
          rowHeight={ROW_HEIGHT}
          onEndReached={onEndReached}
        />
      ) : (
        listProps.ListEmptyComponent
      )}
      {listProps.ListFooterComponent}
    </Animated.ScrollView>
  );
}

/** Of a `ListComponent`. */
const ROW_HEIGHT = 62;
