import type { ListRenderItem } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { findScroller } from './findScroller';

interface RecycledRowsProps<Item> {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /** All rows are equally high. */
  rowHeight: number;
  onEndReached?: (() => void) | null;
}

/**
 * The rows of a long table in a browser: only those around the visible ones exist, and a row that leaves at one end
 * comes back at the other. Nothing is measured while the table scrolls, so it keeps up on slow devices.
 */
export function RecycledRows<Item>({ data, renderItem, rowHeight, onEndReached }: RecycledRowsProps<Item>) {
  const box = useRef<HTMLDivElement>(null);
  const [first, setFirst] = useState(0);
  const [size, setSize] = useState(FIRST_ROWS);
  /** How near the end the rows have been, which asks for more only once. */
  const reached = useRef({ data, closeness: 0 });

  const follow = useEffectEvent((scroller: HTMLElement) => {
    const { scrollTop, clientHeight, scrollHeight } = scroller;
    // A hidden screen has no height; it keeps its rows for the way back.
    if (!box.current || !clientHeight) return;

    const spare = Math.ceil((clientHeight * SPARE_SCREENS) / rowHeight);
    const above = Math.floor((scrollTop - box.current.offsetTop) / rowHeight);
    setSize(Math.ceil(clientHeight / rowHeight) + 1 + 2 * spare);
    setFirst(Math.max(0, above - spare));

    const left = scrollHeight - clientHeight - scrollTop;
    const closeness = left < rowHeight ? 2 : left < clientHeight * SCREENS_AHEAD ? 1 : 0;
    const before = reached.current.data === data ? reached.current.closeness : 0;
    reached.current = { data, closeness };
    if (closeness > before) onEndReached?.();
  });

  useEffect(() => {
    const scroller = findScroller(box.current);
    if (!scroller) return undefined;
    const onChange = () => follow(scroller);
    scroller.addEventListener('scroll', onChange, { passive: true });
    const sizes = new ResizeObserver(onChange);
    sizes.observe(scroller);
    if (box.current) sizes.observe(box.current);
    return () => {
      scroller.removeEventListener('scroll', onChange);
      sizes.disconnect();
    };
  }, []);

  const start = Math.max(0, Math.min(first, data.length - size));
  return (
    <div ref={box} style={{ position: 'relative', height: data.length * rowHeight, overflowAnchor: 'none' }}>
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
  );
}

/** Enough for the first sight; the spare ones follow. */
const FIRST_ROWS = 14;
/** Rows kept ready above and below, in screens. */
const SPARE_SCREENS = 0.75;
/** How early the next page is asked for. */
const SCREENS_AHEAD = 1.5;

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
