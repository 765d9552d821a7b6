/** Some rows of a table: `size` of them from the `first` on. */
export type RowRange = { first: number; size: number };

/** The rows that exist. They take turns in as many `slots` as the window has when it is fully grown. */
export type RowWindow = RowRange & { slots: number };

/** Rows kept ready above and below the visible ones. */
const SPARE_ROWS = 7;
/** With fewer spare rows in the direction of the scrolling, a flick would outrun the drawing. */
const FEWEST_SPARE_ROWS = 4;
/** A row is on the screen about this many steps after it has been asked for. */
const STEPS_OF_DELAY = 3;

/**
 * The window one step nearer to its place around the visible rows; the same one when it is there.
 * A slow phone draws one row between two frames, so that is a step, unless the spare rows are running out.
 * `passed` counts the rows that went by since the last step, downwards or, below zero, upwards.
 */
export function nextRowWindow(
  current: RowWindow,
  visible: RowRange,
  rowCount: number,
  passed = 0,
): RowWindow {
  const slots = visible.size + 2 * SPARE_ROWS;
  const size = clamp(current.size + 1, visible.size, slots);
  const spare = size - visible.size;
  const ahead = Math.min(spare, Math.max(FEWEST_SPARE_ROWS, Math.abs(passed) * STEPS_OF_DELAY - 1));

  const middle = visible.first - Math.floor(spare / 2);
  // Never against the direction of the scrolling: those rows would only have to be drawn again.
  const stepped = clamp(middle, current.first - (passed > 0 ? 0 : 1), current.first + (passed < 0 ? 0 : 1));
  const covering = clamp(
    stepped,
    visible.first - spare + (passed > 0 ? ahead : 0),
    visible.first - (passed < 0 ? ahead : 0),
  );
  const first = clamp(covering, 0, rowCount - size);

  const isSame = first === current.first && size === current.size && slots === current.slots;
  return isSame ? current : { first, size, slots };
}

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));
