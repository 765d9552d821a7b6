/** Some rows of a table: `size` of them from the `first` on. */
export type RowRange = { first: number; size: number };

/** The rows that exist. They take turns in as many `slots` as the window has when it is fully grown. */
export type RowWindow = RowRange & { slots: number };

/** Rows kept ready above and below the visible ones. */
const SPARE_ROWS = 9;
/** With fewer ready on its way, a fling would outrun the drawing. */
const FEWEST_SPARE_ROWS = 4;

/**
 * The window one step nearer to its place around the visible rows; the same one when it is there.
 * A slow phone draws one row between two frames, so that is a step, unless the spare rows are running out.
 */
export function nextRowWindow(current: RowWindow, visible: RowRange, rowCount: number): RowWindow {
  const slots = visible.size + 2 * SPARE_ROWS;
  const size = clamp(current.size + 1, visible.size, slots);
  const spare = Math.floor((size - visible.size) / 2);
  const fewest = Math.min(FEWEST_SPARE_ROWS, spare);

  const stepped = clamp(visible.first - spare, current.first - 1, current.first + 1);
  const covering = clamp(stepped, visible.first + visible.size + fewest - size, visible.first - fewest);
  const first = clamp(covering, 0, rowCount - size);

  const isSame = first === current.first && size === current.size && slots === current.slots;
  return isSame ? current : { first, size, slots };
}

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));
