import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import type { CoinsListStickyHeaderProps } from './CoinsListStickyHeader';
import { findScroller } from './browser/findScroller';
import { RecycledRows } from './browser/RecycledRows';

/** The browser holds the lower header in place by itself, however busy the page is. */
export function CoinsListStickyHeader<Row>({
  HeaderComponent,
  ListHeaderComponent,
  empty,
  footer,
  refreshControl,
  question,
  ...list
}: CoinsListStickyHeaderProps<Row>) {
  const [titles, setTitles] = useState<HTMLDivElement | null>(null);

  const answered = useRef(question);
  useEffect(() => {
    if (answered.current === question) return;
    answered.current = question;
    const scroller = findScroller(titles);
    if (scroller) scroller.scrollTop = 0;
  }, [question, titles]);

  return (
    <ScrollView refreshControl={refreshControl}>
      <div>{HeaderComponent}</div>
      <div ref={setTitles} style={{ position: 'sticky', top: 0, zIndex: 1 }}>
        {ListHeaderComponent}
      </div>
      {list.rows.length ? <RecycledRows {...list} below={titles} /> : empty}
      {footer}
    </ScrollView>
  );
}
