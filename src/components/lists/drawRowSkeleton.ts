/** The outline of a coin's row in a window of this width: its picture and six texts, as one path. */
export const drawRowSkeleton = (width: number) =>
  [
    bar(0, 0, 32, 32, 16),
    bar(40, 0, 50, 10),
    bar(40, 27, 60, 8),
    bar(width - 211, 0, 60, 10),
    bar(width - 191, 27, 40, 8),
    bar(width - 82, 0, 50, 10),
    bar(width - 92, 27, 60, 8),
  ].join('');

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
