import { useEffect, useId, useRef } from 'react';
import { ScrollView } from 'react-native';

import type { CoinsListStickyHeaderProps } from '@/components/lists/CoinsListStickyHeader';
import { listKeyboard } from '@/components/lists/listKeyboard';
import type { ScrollPosition } from '@/hooks/readScrollTurn';

import { findScroller } from './findScroller';
import { RecycledRows } from './RecycledRows';

/** The browser holds the lower header in place by itself, however busy the page is. */
export function CoinsListStickyHeader<Row>({
  HeaderComponent,
  ListHeaderComponent,
  empty,
  footer,
  refreshControl,
  question,
  onScroll,
  listProps,
  ...list
}: CoinsListStickyHeaderProps<Row>) {
  const top = useRef<HTMLDivElement>(null);
  const titles = useId();

  const answered = useRef(question);
  useEffect(() => {
    if (answered.current === question) return;
    answered.current = question;
    const scroller = findScroller(top.current);
    if (scroller) scroller.scrollTop = Math.min(scroller.scrollTop, top.current?.offsetHeight ?? 0);
  }, [question]);

  const follow = (scroll: ScrollPosition) => {
    onScroll(scroll);
    listProps?.onScroll?.({ nativeEvent: scroll });
  };

  return (
    <ScrollView {...listKeyboard} refreshControl={refreshControl}>
      <div ref={top} style={COLUMN}>
        {HeaderComponent}
      </div>
      <div id={titles} style={{ position: 'sticky', top: 0, zIndex: 1 }}>
        {ListHeaderComponent}
      </div>
      {list.rows.length ? (
        <RecycledRows {...list} onScroll={follow} onEndReached={listProps?.onEndReached} below={titles} />
      ) : (
        empty
      )}
      {footer}
    </ScrollView>
  );
}

/** As in a view: a text that stands in a block would lose its upper margin. */
const COLUMN = { display: 'flex', flexDirection: 'column' } as const;
