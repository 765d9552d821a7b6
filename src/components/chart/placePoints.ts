/** Where the points of a chart stand: evenly from the left to the right, each at the height of its value. */
export type ChartPlot = {
  width: number;
  height: number;
  /** How far the first point is from the left edge. */
  start: number;
  /** How far each point is to the right of the one before it. */
  step: number;
  /** How far each point is from the top. */
  heights: number[];
};

export type ChartBox = {
  width: number;
  height: number;
  /** Room above the highest and below the lowest value, before the first and after the last. */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

type Range = { min: number; max: number };

/** Points that reach from side to side, as a line has them. */
export function placePoints(values: readonly number[], box: ChartBox): ChartPlot {
  const { width, height, left = 0, right = 0 } = box;
  const room = width - left - right;
  const toHeight = scaleHeights(rangeOf(values), box);
  // A single point stands in the middle.
  const step = values.length > 1 ? room / (values.length - 1) : 0;
  return { width, height, start: step ? left : left + room / 2, step, heights: values.map(toHeight) };
}

/** Turns values into distances from the top; values that are all alike lie half-way down. */
export function scaleHeights({ min, max }: Range, { height, top = 0, bottom = 0 }: ChartBox) {
  const room = height - top - bottom;
  return (value: number) => top + (max > min ? ((max - value) / (max - min)) * room : room / 2);
}

function rangeOf(values: readonly number[]): Range {
  let min = Infinity;
  let max = -Infinity;
  for (const value of values) {
    if (value < min) min = value;
    if (value > max) max = value;
  }
  return { min, max };
}

/** The drawing commands of the line through the points, from the given one on. */
export function drawLine({ start, step, heights }: ChartPlot, from = 0): string {
  let path = '';
  for (let index = from; index < heights.length; index++) {
    path += `${path ? 'L' : 'M'}${round(start + index * step)} ${round(heights[index] ?? 0)}`;
  }
  return path;
}

/** The same line without corners: it leaves each point level and arrives level at the next. */
export function drawCurve({ start, step, heights }: ChartPlot): string {
  const points = heights.map((height, index) => ({ x: round(start + index * step), y: round(height) }));
  return points
    .map(({ x, y }, index) => {
      const before = points[index - 1];
      if (!before) return `M${x} ${y}`;
      const middle = round((before.x + x) / 2);
      return `C${middle} ${before.y} ${middle} ${y} ${x} ${y}`;
    })
    .join('');
}

/** Android ends the app at a path with a NaN in it, as a missing value would bring. */
const round = (length: number) => Math.round(length * 100) / 100 || 0;
