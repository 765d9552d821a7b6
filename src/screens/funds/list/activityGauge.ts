/** How the investors' activity is called, by its difference from the usual in percent. */
export function nameActivity(activity: number) {
  if (activity < -100 || activity >= 55) return 'highest';
  if (activity < -55) return 'lowest';
  if (activity < -10) return 'low';
  return activity < 10 ? 'normal' : 'high';
}

type Point = { x: number; y: number };

/** Angles run clockwise from the right, in degrees. */
const placeOnCircle = (centre: Point, radius: number, angle: number): Point => {
  const radians = (angle * Math.PI) / 180;
  return { x: centre.x + radius * Math.cos(radians), y: centre.y + radius * Math.sin(radians) };
};

/** Where the marker stands: the usual activity is at the top of the ring. */
export const placeMarker = (activity: number) =>
  placeOnCircle({ x: 200 / 1.58, y: 200 / 1.61 }, 200 / 1.84 / 1.08, 153 + ((activity + 100) / 215) * 252);

const RING = { centre: { x: 126.16, y: 125.64 }, radius: 101.4 };

/** The middle line of a stretch of the ring. */
export function drawArc(from: number, to: number) {
  const [start, end] = [from, to].map((angle) => placeOnCircle(RING.centre, RING.radius, angle));
  return start && end
    ? `M${start.x} ${start.y}A${RING.radius} ${RING.radius} 0 0 1 ${end.x} ${end.y}`
    : undefined;
}
