import type { ReactElement } from 'react';

interface StickyTitlesProps<Row> {
  rows: readonly Row[];
  isTitle: (row: Row) => boolean;
  renderRow: (row: Row, index: number) => ReactElement;
  /** The rows that exist. */
  drawn: { first: number; size: number };
  /** Where a row begins, and behind the last one where they end. */
  topOf: (index: number) => number;
}

/** Titles that stay in sight as long as the rows under them: the browser holds each one within its own rows. */
export function StickyTitles<Row>({ rows, isTitle, renderRow, drawn, topOf }: StickyTitlesProps<Row>) {
  const parts = useParts(rows, isTitle).filter(
    ({ start, end }) => start < drawn.first + drawn.size && end > drawn.first,
  );

  return parts.map(({ title, start, end }) => (
    <div key={start} aria-hidden style={{ ...PART, top: topOf(start), height: topOf(end) - topOf(start) }}>
      <div style={TITLE}>{renderRow(title, start)}</div>
    </div>
  ));
}

/** Each title with the places of its rows. Apart, so that it isn't worked out anew with every row that is drawn. */
function useParts<Row>(rows: readonly Row[], isTitle: (row: Row) => boolean) {
  const starts = rows.flatMap((row, index) => (isTitle(row) ? { title: row, start: index } : []));
  return starts.map((part, place) => ({ ...part, end: starts[place + 1]?.start ?? rows.length }));
}

// A title is laid out here as it is among the rows.
const TITLE = { position: 'sticky', top: 0, display: 'flex', flexDirection: 'column' } as const;
const PART = { position: 'absolute', width: '100%', zIndex: 1, pointerEvents: 'none' } as const;
