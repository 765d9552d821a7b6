export interface Ring {
  innerRadius?: number;
  outerRadius?: number;
  /** The gap between slices, in radians. */
  padAngle?: number;
  /** In percent: smaller parts are drawn as large, so that they still show. */
  smallest?: number;
}

const FULL_TURN = 2 * Math.PI;
const CORNER_RADIUS = 4;
export const INNER_RADIUS = 100;

/** The outlines of the slices around the point 0, 0, clockwise from the top; the selected one is a little thicker. */
export function drawSlices(percents: readonly number[], selected: number, ring: Ring = {}): string[] {
  const innerRadius = ring.innerRadius || INNER_RADIUS;
  const outerRadius = ring.outerRadius || 110;
  const padAngle = ring.padAngle || 0.05;

  const smallest = ring.smallest ?? 2;
  const values = percents.map((percent) => (percent < 0 ? 0.1 : Math.max(percent || 0, smallest)));
  const whole = values.reduce((sum, value) => sum + value, 0) || 1;
  const angleOfOne = (FULL_TURN - padAngle * values.length) / whole;

  let start = padAngle / 2;
  return values.map((value, index) => {
    const end = start + value * angleOfOne;
    const [inner, outer] =
      index === selected ? [innerRadius * 0.97, outerRadius * 1.03] : [innerRadius, outerRadius];
    const slice = values.length === 1 ? drawRing(inner, outer) : drawSlice(start, end, inner, outer);
    start = end + padAngle;
    return slice;
  });
}

const point = (radius: number, angle: number) =>
  `${(radius * Math.sin(angle)).toFixed(2)},${(-radius * Math.cos(angle)).toFixed(2)}`;

function drawSlice(start: number, end: number, inner: number, outer: number) {
  const corner = Math.min(CORNER_RADIUS, (outer - inner) / 2, ((end - start) * inner) / 2);
  const outerCorner = corner / outer;
  const innerCorner = corner / inner;
  const isLarge = end - start > Math.PI ? 1 : 0;

  return [
    `M${point(outer, start + outerCorner)}`,
    `A${outer},${outer},0,${isLarge},1,${point(outer, end - outerCorner)}`,
    `Q${point(outer, end)},${point(outer - corner, end)}`,
    `L${point(inner + corner, end)}`,
    `Q${point(inner, end)},${point(inner, end - innerCorner)}`,
    `A${inner},${inner},0,${isLarge},0,${point(inner, start + innerCorner)}`,
    `Q${point(inner, start)},${point(inner + corner, start)}`,
    `L${point(outer - corner, start)}`,
    `Q${point(outer, start)},${point(outer, start + outerCorner)}`,
    'Z',
  ].join('');
}

/**
 * An arc can't end where it begins, so each circle is drawn in two halves. The inner one goes the other way round: a
 * hole.
 */
function drawRing(inner: number, outer: number) {
  const halves = (radius: number, sweep: 0 | 1) =>
    `M${point(radius, 0)}A${radius},${radius},0,0,${sweep},${point(radius, Math.PI)}A${radius},${radius},0,0,${sweep},${point(radius, 0)}Z`;
  return halves(outer, 1) + halves(inner, 0);
}
