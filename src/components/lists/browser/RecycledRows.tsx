import type { ListRenderItem } from '@shopify/flash-list';
import { useId, useRef, useState } from 'react';
import { flushSync } from 'react-dom';

import { fetchPicture } from '@/components/pictures/browserPictures';
import type { ScrollPosition } from '@/hooks/readScrollTurn';

import type { OpenRow } from '../CoinsListStickyHeader';
import { row } from '../listStyles';
import { nextRowWindow, type RowWindow } from './rowWindow';
import { useListScroll } from './useListScroll';

interface RecycledRowsProps<Item> {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  pictureOf?: (item: Item) => string | undefined;
  onScroll?: (scroll: ScrollPosition) => void;
  onEndReached?: (() => void) | null;
  openRow?: OpenRow;
}

/**
 * The rows of a long table in a browser: only those around the visible ones exist, and a row that leaves at one end
 * comes back at the other. The work is done in pieces that fit between two frames of a slow phone: a row, or in calm
 * moments the pictures of rows to come.
 */
export function RecycledRows<Item>({
  data,
  renderItem,
  pictureOf,
  onScroll,
  onEndReached,
  openRow = NO_OPEN_ROW,
}: RecycledRowsProps<Item>) {
  const id = useId();
  const box = useRef<HTMLDivElement>(null);
  const [rows, setRows] = useState(FIRST_ROWS);
  const [hasKeyboard, setHasKeyboard] = useState(false);
  /** How near the end the rows have been, which asks for more only once. */
  const reached = useRef({ data, closeness: 0 });
  const lastPlace = useRef({ row: 0, y: 0, time: 0 });

  const isNearerToEnd = (rowsBelow: number, rowsOnScreen: number) => {
    const closeness = rowsBelow <= 0 ? 2 : rowsBelow < rowsOnScreen * SCREENS_AHEAD ? 1 : 0;
    const before = reached.current.data === data ? reached.current.closeness : 0;
    reached.current = { data, closeness };
    return closeness > before;
  };

  useListScroll(box, (scroll, rowsTop) => {
    const visible = {
      first: rowAt(Math.max(0, scroll.contentOffset.y - rowsTop), openRow),
      size: Math.ceil(scroll.layoutMeasurement.height / row.height) + 1,
    };
    onScroll?.(scroll);
    const place = { row: visible.first, y: scroll.contentOffset.y, time: performance.now() };
    const passed = place.row - lastPlace.current.row;
    const speed = Math.abs(place.y - lastPlace.current.y) / (place.time - lastPlace.current.time);
    lastPlace.current = place;

    if (onEndReached && isNearerToEnd(data.length - visible.first - visible.size, visible.size)) {
      onEndReached();
      // A request takes as long to send as a row to draw; only a very fast list can't wait for the next frame.
      if (Math.abs(passed) <= 1) return 1;
    }

    const next = nextRowWindow(rows, visible, data.length, passed);
    if (next !== rows) {
      flushSync(() => setRows(next));
      // Measuring lays the rows out now, between two frames, and leaves only their painting to the next one.
      box.current?.getBoundingClientRect();
      return 2;
    }
    // The reply to a request for a picture comes when it likes, and must not meet the painting of a row.
    if (speed > CALM_SPEED) return 1;
    const end = rows.first + rows.size;
    const coming = data.slice(end, end + PICTURES_AHEAD);
    const preloadNext = () => coming.some((item) => fetchPicture(pictureOf?.(item)));
    // Two of them fit between two frames.
    return preloadNext() && preloadNext() ? 1 : undefined;
  });

  const first = Math.max(0, Math.min(rows.first, data.length - rows.size));
  const inOrder = data.slice(first, first + rows.size).map((item, offset) => {
    const index = first + offset;
    return { item, index, slot: index % rows.slots };
  });
  // Moving an element within the page costs as much as building it, so rows stay in their slots. Screen readers are
  // told the true order; the tab key can't be, and gets the rows moved.
  const placed = hasKeyboard ? inOrder : [...inOrder].sort((a, b) => a.slot - b.slot);

  return (
    <div
      ref={box}
      onFocus={({ target }) => target.matches(':focus-visible') && setHasKeyboard(true)}
      onWheel={() => setHasKeyboard(false)}
    >
      <div
        aria-owns={inOrder.map(({ slot }) => id + slot).join(' ')}
        style={{ height: topOf(data.length, openRow), marginInline: row.inset, contain: 'size layout' }}
      >
        {placed.map(({ item, index, slot }) => (
          <Row
            key={slot}
            id={id + slot}
            item={item}
            index={index}
            top={topOf(index, openRow)}
            height={topOf(index + 1, openRow) - topOf(index, openRow)}
            renderItem={renderItem}
          />
        ))}
      </div>
    </div>
  );
}

const NO_OPEN_ROW: OpenRow = { index: Infinity, extraHeight: 0 };

const topOf = (index: number, open: OpenRow) =>
  index * row.height + (index > open.index ? open.extraHeight : 0);

const rowAt = (y: number, open: OpenRow) => {
  const index = Math.floor(y / row.height);
  return index <= open.index ? index : Math.max(open.index, Math.floor((y - open.extraHeight) / row.height));
};

/** Enough for the first sight; the spare ones follow. */
const FIRST_ROWS: RowWindow = { first: 0, size: 12, slots: 12 };
/** How early the next page is asked for. */
const SCREENS_AHEAD = 2;
/** As many rows as a flick brings. */
const PICTURES_AHEAD = 30;
/** In points a millisecond: a row in six frames. */
const CALM_SPEED = 0.6;

interface RowProps<Item> extends Pick<RecycledRowsProps<Item>, 'renderItem'> {
  id: string;
  item: Item;
  index: number;
  top: number;
  height: number;
}

/** Draws its content only when that changes, not whenever another row comes or goes. */
function Row<Item>({ id, item, index, top, height, renderItem }: RowProps<Item>) {
  return (
    <div id={id} style={{ ...ROW_BOX, top, height }}>
      {renderItem({ item, index, target: 'Cell' })}
    </div>
  );
}

const ROW_BOX = {
  position: 'absolute',
  width: '100%',
  display: 'flex',
  flexDirection: 'column',
  // What is painted of a row is kept while its neighbours change.
  contain: 'strict',
} as const;
