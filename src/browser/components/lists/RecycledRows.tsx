import {
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { flushSync } from 'react-dom';

import { row } from '@/components/lists/listStyles';
import { RowContext } from '@/components/lists/RowContext';
import type { ScrollPosition } from '@/hooks/readScrollTurn';

import { findScroller } from './findScroller';
import { learnHeights, placeRows, type RowHeights } from './rowHeights';
import { nextRowWindow, type RowWindow } from './rowWindow';
import { StickyTitles } from './StickyTitles';
import { useListScroll } from './useListScroll';
import { useRowsInTurn } from './useRowsInTurn';
import './RecycledRows.css';

interface RecycledRowsProps<Row> {
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactElement;
  keyOf?: (row: Row) => string | number;
  isTitle?: (row: Row) => boolean;
  /** How far the rows are from the edges of the screen. */
  inset: number;
  onScroll?: (scroll: ScrollPosition) => void;
  onEndReached?: () => void;
  /** The height of an ordinary row, as far as it is known before one is drawn. */
  rowHeight?: number;
  /** The id of the element below which the rows begin. */
  below: string;
}

/**
 * The rows of a long table in a browser: only those around the visible ones exist, and a row that leaves at one end
 * comes back at the other. The work is done in pieces that fit between two frames of a slow phone.
 */
export function RecycledRows<Row>({
  rows: given,
  renderRow,
  keyOf,
  isTitle,
  inset,
  onScroll,
  onEndReached,
  rowHeight = row.height,
  below,
}: RecycledRowsProps<Row>) {
  const id = useId();
  const rows = useRowsInTurn(given);
  const list = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(() => firstRows(below, rowHeight));
  const [heights, setHeights] = useState<RowHeights<Row>>({
    ordinary: rowHeight,
    others: new Map(),
    isGuess: true,
  });
  const [hasKeyboard, setHasKeyboard] = useState(false);
  /** How near the end the rows have been: more is asked for only once. */
  const reached = useRef({ rows, closeness: 0 });
  const lastVisible = useRef(0);
  const isFilled = useRef(false);
  const places = placeRows(rows, heights);

  const first = Math.max(0, Math.min(drawn.first, rows.length - drawn.size));
  const inOrder = rows.slice(first, first + drawn.size).map((item, offset) => {
    const index = first + offset;
    return { item, index, slot: index % drawn.slots };
  });
  // Moving an element within the page costs as much as building it, so rows stay in their slots. Screen readers are
  // told the true order; the tab key can't be, and gets the rows moved.
  const placed = hasKeyboard ? inOrder : [...inOrder].sort((a, b) => a.slot - b.slot);

  const measure = () => {
    const boxes = list.current?.children;
    const measured = placed.map(({ item }, place) => [item, boxes?.[place]?.clientHeight ?? 0] as const);
    // A hidden screen has no heights.
    if (!measured[0]?.[1]) return heights;
    const learned = learnHeights(heights, measured);
    if (learned === heights) return heights;
    setHeights(learned);
    // What is in sight stays there when rows above it turn out higher or lower.
    const visible = lastVisible.current;
    const shift = placeRows(rows, learned).topOf(visible) - places.topOf(visible);
    const scroller = shift ? findScroller(list.current) : undefined;
    if (scroller) scroller.scrollTop += shift;
    return learned;
  };

  // Laying the rows out now, between two frames, leaves only their painting to the next one. The first ones find their
  // places by themselves, and can be measured once they are painted, which takes no time then.
  useLayoutEffect(() => {
    if (!heights.isGuess) measure();
  });

  // How much room is left for rows shows only once what stands above them is there. A slow phone draws a few a frame.
  const fillScreen = useEffectEvent(() => {
    const { ordinary, isGuess } = heights.isGuess ? measure() : heights;
    if (isGuess || isFilled.current) return;
    const top = list.current?.getBoundingClientRect().top ?? 0;
    const wanted = Math.ceil((window.innerHeight - top) / ordinary);
    const size = Math.min(wanted, drawn.size + ROWS_A_FRAME);
    isFilled.current = size <= drawn.size || drawn.first > 0;
    if (!isFilled.current) setDrawn({ first: 0, size, slots: size });
  });
  useEffect(() => fillScreen(), [drawn, heights.ordinary]);

  const isNearerToEnd = (rowsBelow: number, rowsOnScreen: number) => {
    const closeness = rowsBelow <= 0 ? 2 : rowsBelow < rowsOnScreen * SCREENS_AHEAD ? 1 : 0;
    const before = reached.current.rows === rows ? reached.current.closeness : 0;
    reached.current = { rows, closeness };
    return closeness > before;
  };

  useListScroll(list, (scroll, rowsTop) => {
    const visible = {
      first: places.rowAt(Math.max(0, scroll.contentOffset.y - rowsTop)),
      size: Math.ceil(scroll.layoutMeasurement.height / heights.ordinary) + 1,
    };
    onScroll?.(scroll);
    const passed = visible.first - lastVisible.current;
    lastVisible.current = visible.first;

    if (onEndReached && isNearerToEnd(rows.length - visible.first - visible.size, visible.size)) {
      onEndReached();
      // A request takes as long to send as a row to draw; only a very fast list can't wait for the next frame.
      if (Math.abs(passed) <= 1) return 1;
    }

    const next = nextRowWindow(drawn, visible, rows.length, passed);
    if (next !== drawn) {
      flushSync(() => setDrawn(next));
      return 2;
    }
    // The text may have become larger while the screen was hidden.
    measure();
    return undefined;
  });

  const height = places.topOf(rows.length);
  return (
    <div
      ref={list}
      aria-owns={inOrder.map(({ slot }) => id + slot).join(' ')}
      onFocus={({ target }) => target.matches(':focus-visible') && setHasKeyboard(true)}
      onWheel={() => setHasKeyboard(false)}
      style={
        heights.isGuess
          ? { minHeight: height, marginInline: inset }
          : { height, marginInline: inset, contain: 'size layout' }
      }
    >
      {placed.map(({ item, index, slot }) => (
        <Row
          key={slot}
          id={id + slot}
          item={item}
          index={index}
          top={heights.isGuess ? undefined : places.topOf(index)}
          renderRow={renderRow}
          keyOf={keyOf}
        />
      ))}
      {isTitle && !heights.isGuess && (
        <StickyTitles {...{ rows, isTitle, renderRow, drawn }} topOf={places.topOf} />
      )}
    </div>
  );
}

/** The rows that fill the screen. */
function firstRows(below: string, rowHeight: number): RowWindow {
  const above = document.getElementById(below);
  // Not known of a list that comes with its rows, nor of a hidden one.
  const top = above?.offsetParent ? above.getBoundingClientRect().bottom : undefined;
  const size =
    top === undefined ? USUAL_FIRST_ROWS : Math.max(1, Math.floor((window.innerHeight - top) / rowHeight));
  return { first: 0, size, slots: size };
}

/** Enough below a large card. */
const USUAL_FIRST_ROWS = 5;
const ROWS_A_FRAME = 2;
/** How early the next page is asked for. */
const SCREENS_AHEAD = 2;

interface RowProps<Row> extends Pick<RecycledRowsProps<Row>, 'renderRow' | 'keyOf'> {
  id: string;
  item: Row;
  index: number;
  /** Unknown, it stands below the one before. */
  top?: number;
}

/** Draws its content only when that changes, not whenever another row comes or goes. */
function Row<Item>({ id, item, index, top, renderRow, keyOf }: RowProps<Item>) {
  return (
    <div
      id={id}
      className="recycled-row"
      style={top === undefined ? undefined : { position: 'absolute', top }}
    >
      <RowContext value={keyOf ? keyOf(item) : item}>{renderRow(item, index)}</RowContext>
    </div>
  );
}
