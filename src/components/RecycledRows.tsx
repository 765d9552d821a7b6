import type { ListRenderItem } from '@shopify/flash-list';
import { useRef, useState } from 'react';

import type { ScrollPosition } from './CoinsListStickyHeader';
import { PicturesOnHoldContext } from './PicturesOnHoldContext';
import { useFlight } from './useFlight';
import { useListScroll } from './useListScroll';

interface RecycledRowsProps<Item> {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /** All rows are equally high. */
  rowHeight: number;
  onScroll?: (scroll: ScrollPosition) => void;
  onEndReached?: (() => void) | null;
}

/**
 * The rows of a long table in a browser: only those around the visible ones exist, and a row that leaves at one end
 * comes back at the other. Nothing is measured while the table scrolls, so it keeps up on slow devices.
 */
export function RecycledRows<Item>({
  data,
  renderItem,
  rowHeight,
  onScroll,
  onEndReached,
}: RecycledRowsProps<Item>) {
  const box = useRef<HTMLDivElement>(null);
  const [first, setFirst] = useState(0);
  const [size, setSize] = useState(FIRST_ROWS);
  /** How near the end the rows have been, which asks for more only once. */
  const reached = useRef({ data, closeness: 0 });
  const { isFlying, note } = useFlight();

  const moveWindow = ({ scrollTop, clientHeight }: HTMLElement, rowsTop: number, speed: number) => {
    const above = Math.max(0, Math.floor((scrollTop - rowsTop) / rowHeight));
    // The faster the table moves, the more of the spare rows wait where it is going.
    const ahead = Math.round((speed * DRAWING_MS) / rowHeight);
    const next = Math.max(0, above - SPARE_ROWS + Math.min(SPARE_ROWS, Math.max(-SPARE_ROWS, ahead)));
    setSize(Math.ceil(clientHeight / rowHeight) + 1 + 2 * SPARE_ROWS);
    const target = next - (next % STEP);
    // Rows that have been made ready stay while the speed wavers.
    setFirst((current) => {
      if (!speed) return target;
      return speed > 0 ? Math.max(current, target) : Math.min(current, target);
    });
  };

  const askForMore = ({ scrollTop, clientHeight, scrollHeight }: HTMLElement) => {
    const left = scrollHeight - clientHeight - scrollTop;
    const closeness = left < rowHeight ? 2 : left < clientHeight * SCREENS_AHEAD ? 1 : 0;
    const before = reached.current.data === data ? reached.current.closeness : 0;
    reached.current = { data, closeness };
    if (closeness > before) onEndReached?.();
  };

  useListScroll(box, (scroller, hasMoved) => {
    // A hidden screen has no height; it keeps its rows for the way back.
    if (!box.current || !scroller.clientHeight) return;
    const speed = hasMoved ? note(scroller.scrollTop) : 0;
    moveWindow(scroller, box.current.offsetTop, speed);
    askForMore(scroller);
    if (hasMoved) onScroll?.(readPosition(scroller));
  });

  const start = Math.max(0, Math.min(first, data.length - size));
  return (
    <PicturesOnHoldContext value={isFlying}>
      <div ref={box} style={{ position: 'relative', height: data.length * rowHeight }}>
        {data.slice(start, start + size).map((item, offset) => {
          const index = start + offset;
          return (
            <Row
              key={index % size}
              item={item}
              index={index}
              top={index * rowHeight}
              height={rowHeight}
              renderItem={renderItem}
            />
          );
        })}
      </div>
    </PicturesOnHoldContext>
  );
}

/** Enough for the first sight; the spare ones follow. */
const FIRST_ROWS = 14;
/** Rows kept ready above and below. */
const SPARE_ROWS = 8;
/** How long a slow phone takes to draw the rows that a fling brings. */
const DRAWING_MS = 100;
/** Rows that come and go together. */
const STEP = 6;
/** How early the next page is asked for. */
const SCREENS_AHEAD = 2;

interface RowProps<Item> extends Pick<RecycledRowsProps<Item>, 'renderItem'> {
  item: Item;
  index: number;
  top: number;
  height: number;
}

/** Draws its content only when that changes, not whenever another row comes or goes. */
function Row<Item>({ item, index, top, height, renderItem }: RowProps<Item>) {
  return (
    <div style={{ position: 'absolute', top, left: 0, right: 0, height, contain: 'strict' }}>
      {renderItem({ item, index, target: 'Cell' })}
    </div>
  );
}

const readPosition = (scroller: HTMLElement): ScrollPosition => ({
  contentOffset: { x: scroller.scrollLeft, y: scroller.scrollTop },
  contentSize: { width: scroller.scrollWidth, height: scroller.scrollHeight },
  layoutMeasurement: { width: scroller.clientWidth, height: scroller.clientHeight },
});
