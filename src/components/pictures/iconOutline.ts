const outlines = new Map<string, string>();

/** All that an icon's text draws, as the outline of a single shape: a phone draws one faster than several. */
export function readOutline(text: string): string {
  const known = outlines.get(text);
  if (known !== undefined) return known;
  // A shape may begin with a step from 0, 0, wherever the one before has ended.
  const outline = Array.from(text.matchAll(/<(\w+)([^>]*)>/g), ([, shape, values = '']) => {
    const commands = drawShape(shape, (name) => values.match(` ${name}="([^"]*)"`)?.[1]);
    return commands && `M0 0${commands}`;
  }).join('');
  outlines.set(text, outline);
  return outline;
}

function drawShape(shape: string | undefined, read: (name: string) => string | undefined): string {
  const measure = (name: string) => Number(read(name) ?? 0);
  if (shape === 'path') return read('d') ?? '';
  if (shape === 'line') return `M${measure('x1')} ${measure('y1')}L${measure('x2')} ${measure('y2')}`;
  if (shape === 'circle') {
    const r = measure('r');
    return `M${measure('cx') - r} ${measure('cy')}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1 ${-2 * r} 0z`;
  }
  if (shape !== 'rect') return '';
  const r = Number(read('rx') ?? read('ry') ?? 0);
  const [across, down] = [measure('width') - 2 * r, measure('height') - 2 * r];
  const corner = (right: number, below: number) => `a${r} ${r} 0 0 1 ${right * r} ${below * r}`;
  return (
    `M${measure('x') + r} ${measure('y')}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
}
