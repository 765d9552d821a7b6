/** From one row to the next. */
const ROW = 59;

/** How high so many rows are, without the room above the first one. */
export const rowSkeletonHeight = (rows: number) => rows * ROW - 21;

/** The outline of coins' rows in a window of this width, each with its picture and six texts, as one path. */
export const drawRowSkeleton = (width: number, rows: number) =>
  Array.from({ length: rows }, (_, place) => {
    const y = place * ROW;
    return [
      bar(0, y, 32, 32, 16),
      bar(40, y, 50, 10),
      bar(40, y + 27, 60, 8),
      bar(width - 211, y, 60, 10),
      bar(width - 191, y + 27, 40, 8),
      bar(width - 82, y, 50, 10),
      bar(width - 92, y + 27, 60, 8),
    ].join('');
  }).join('');

function bar(x: number, y: number, width: number, height: number, radius = 4) {
  const across = width - 2 * radius;
  const down = height - 2 * radius;
  const corner = (right: number, below: number) =>
    `a${radius} ${radius} 0 0 1 ${right * radius} ${below * radius}`;
  return (
    `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
}
