export const CHART_HEIGHT = 307;

/** The values at the edge: their rows, and the room above the first and below the last. */
export const VALUE_ROW = 16;
export const VALUES_TOP = 5;
export const VALUES_BOTTOM = 7;

export type ChartSides = { left?: number; right?: number };

/** The drawing reaches from the middle of the first value to the middle of the last, and leaves the sides free. */
export const chartBox = (width: number, sides: ChartSides, height = CHART_HEIGHT) => ({
  ...sides,
  width,
  height,
  top: VALUES_TOP + VALUE_ROW / 2,
  bottom: VALUES_BOTTOM + VALUE_ROW / 2,
});
