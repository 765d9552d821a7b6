/*
 * Builds SVG pictures as strings. A name is hashed to a number that gives the main hue and, for
 * people, scenes and rewards, also seeds the random choices; the other colours are mostly fixed
 * steps away from that hue. Since the choices come from one seeded sequence, adding, removing or
 * reordering a draw changes the existing pictures.
 */
import { Random, seedOf } from './random';

/** Pictures drawn from a name: the same name always gives the same picture. */

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/**
 * Callers add up to 180 to this without a modulo, because hsl angles wrap round: 350 + 25 gives
 * 375, which is the same colour as 15.
 */
const hueOf = (name: string) => seedOf(name) % 360;

/**
 * In SVG, y is the baseline of the text, so it is lowered by about a third of the size to look
 * centred: size 24 at y 30 puts the baseline at 38.4. The text goes into the markup as it is, so
 * callers strip it with plain first.
 */
const letters = (text: string, x: number, y: number, size: number) =>
  `<text x="${x}" y="${y + size * 0.35}" fill="#fff" font-family="Inter, Arial, sans-serif" font-weight="600" font-size="${size}" text-anchor="middle">${text}</text>`;

const plain = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '');

/** A coin without a logo of its own: its symbol on a disc. */
export function drawCoin(name: string, symbol: string) {
  const text = plain(symbol).slice(0, 3) || '?';
  const hue = hueOf(name);
  return svg(
    60,
    60,
    `<circle cx="30" cy="30" r="30" fill="hsl(${hue}, 58%, 45%)"/><circle cx="30" cy="30" r="24" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="2"/>${letters(text, 30, 30, text.length > 2 ? 17 : 22)}`,
  );
}

/** A company: its initials on a tile. */
export function drawLogo(name: string) {
  // "North & Sea Fund" gives N, nothing, S and F, and is cut to "NS". A name without letters or
  // digits leaves the tile empty.
  const initials = name
    .split(' ')
    .map((word) => plain(word)[0] ?? '')
    .join('')
    .slice(0, 2);
  const hue = hueOf(name);
  return svg(
    60,
    60,
    `<rect width="60" height="60" fill="hsl(${hue}, 45%, 28%)"/><path d="M0 60 60 0v60z" fill="hsl(${hue + 25}, 55%, 40%)"/>${letters(initials, 30, 30, 24)}`,
  );
}

export function drawPerson(name: string) {
  const random = new Random(seedOf(name));
  const skin = random.pick(['#f2c9a5', '#e0ac7e', '#c68642', '#8d5524', '#ffdbc0']);
  const hair = random.pick(['#2b1d14', '#5a3825', '#a9713d', '#d9b26f', '#6d6d72']);
  const hue = hueOf(name);
  // Long hair is painted before the shoulders and the face, so it shows only behind them.
  const long = random.chance(0.5) ? `<rect x="17" y="24" width="26" height="22" rx="9" fill="${hair}"/>` : '';
  return svg(
    60,
    60,
    `<rect width="60" height="60" fill="hsl(${hue}, 42%, 78%)"/>${long}<path d="M8 60c0-13 10-18 22-18s22 5 22 18z" fill="hsl(${hue + 180}, 35%, 38%)"/><rect x="25" y="34" width="10" height="12" rx="5" fill="${skin}"/><circle cx="30" cy="26" r="11" fill="${skin}"/><path d="M18 26c0-9 5-14 12-14s12 5 12 14c-3-5-7-7-12-7s-9 2-12 7z" fill="${hair}"/>`,
  );
}

/** A wide picture for a story or an article: hills of a price under a sky. */
export function drawScene(name: string, width = 640, height = 360) {
  const random = new Random(seedOf(name));
  const hue = hueOf(name);
  // Both base and swing are shares of the height, counted from the top. With base 0.72, swing 0.25
  // and height 360, the nine points lie between about 169 and 259.
  const hill = (base: number, swing: number, color: string) => {
    let path = `M0 ${height}`;
    for (let i = 0; i <= 8; i++) {
      const y = height * base - random.between(0, swing) * height;
      // T mirrors the previous control point, which joins the points into a smooth line without
      // computing any curve; at width 640 they are 80 apart.
      path += i === 0 ? `L0 ${y.toFixed(0)}` : `T${((i * width) / 8).toFixed(0)} ${y.toFixed(0)}`;
    }
    return `<path d="${path}L${width} ${height}z" fill="${color}"/>`;
  };
  // The template is filled from left to right, so the sun takes its random numbers before the
  // hills. The hills go from back to front, each lower and darker one covering the last.
  return svg(
    width,
    height,
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="hsl(${hue}, 60%, 22%)"/><stop offset="1" stop-color="hsl(${hue + 50}, 65%, 55%)"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky)"/><circle cx="${random.whole(width * 0.2, width * 0.8)}" cy="${random.whole(height * 0.15, height * 0.4)}" r="${random.whole(24, 54)}" fill="#fff" fill-opacity=".85"/>${hill(0.72, 0.25, `hsl(${hue + 30}, 50%, 38%)`)}${hill(0.85, 0.2, `hsl(${hue + 15}, 52%, 27%)`)}${hill(0.96, 0.14, `hsl(${hue}, 55%, 16%)`)}`,
  );
}

/** A tall picture for a slide of a story. */
export const drawCover = (name: string) => drawScene(name, 390, 844);

/** The things that a reward can be, on a field of 200 by 200. */
const things: Record<string, (hue: number) => string> = {
  ticket: (hue) =>
    `<g transform="rotate(-12 100 100)"><path d="M14 58h172v24a18 18 0 0 0 0 36v24H14v-24a18 18 0 0 0 0-36z" fill="#fff"/><path d="M66 66v68" stroke="hsl(${hue}, 60%, 60%)" stroke-width="4" stroke-dasharray="9 7"/><path d="M88 84h76M88 100h54M88 116h64" stroke="hsl(${hue}, 55%, 68%)" stroke-width="8" stroke-linecap="round"/><circle cx="49" cy="100" r="8" fill="hsl(${hue + 150}, 75%, 58%)"/></g>`,
  gift: (hue) =>
    `<path d="M34 92h132v82H34z" fill="#fff"/><path d="M24 66h152v32H24z" fill="hsl(${hue}, 60%, 92%)"/><path d="M88 66h24v108H88z" fill="hsl(${hue + 150}, 75%, 58%)"/><path d="M100 64c-14-34-58-38-50-12 4 12 30 14 50 12zm0 0c14-34 58-38 50-12-4 12-30 14-50 12z" fill="none" stroke="hsl(${hue + 150}, 75%, 58%)" stroke-width="11"/>`,
  gem: (hue) =>
    `<path d="M58 38h84l40 46-82 88-82-88z" fill="#fff"/><path d="M18 84h164l-82 88z" fill="hsl(${hue + 150}, 70%, 78%)"/><path d="M66 84h68l-34 88z" fill="hsl(${hue + 150}, 72%, 62%)"/><path d="M100 38 66 84h68z" fill="hsl(${hue}, 65%, 88%)"/>`,
  // The upper coin comes last because it overlaps the two below. Each has a darker disc 5 units
  // lower as its edge.
  coins: (hue) =>
    [
      [62, 138],
      [138, 138],
      [100, 80],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `<circle cx="${x}" cy="${y + 5}" r="42" fill="hsl(${hue + 150}, 60%, 42%)"/><circle cx="${x}" cy="${y}" r="42" fill="hsl(${hue + 150}, 80%, 66%)"/><circle cx="${x}" cy="${y}" r="30" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="5"/><path d="M${x} ${y - 15}l4.4 10.6L${x + 15} ${y}l-10.6 4.4L${x} ${y + 15}l-4.4-10.6L${x - 15} ${y}l10.6-4.4z" fill="#fff"/>`,
      )
      .join(''),
};

/** A reward: the thing that its name begins with, among stars. It can be cut to the square in the middle. */
export function drawReward(name: string) {
  const random = new Random(seedOf(name));
  const hue = hueOf(name);
  const stars = Array.from(
    { length: 26 },
    () =>
      `<circle cx="${random.whole(0, 720)}" cy="${random.whole(0, 480)}" r="${random.whole(2, 6)}" fill="#fff" fill-opacity="${random.between(0.15, 0.5).toFixed(2)}"/>`,
  );
  // "gift-3" draws a gift, while the whole name sets hue and stars, so "gift-4" looks different.
  // An unknown beginning leaves only the stars.
  const draw = things[name.split('-')[0] ?? ''];
  // Scaled by 1.38, the field of 200 becomes 276 wide, and the shift of 222 and 102 centres it on
  // 360, 240. It thus stays inside the middle square, which runs from x 120 to 600.
  return svg(
    720,
    480,
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="hsl(${hue}, 62%, 34%)"/><stop offset="1" stop-color="hsl(${hue + 45}, 66%, 56%)"/></linearGradient></defs><rect width="720" height="480" fill="url(#sky)"/><circle cx="360" cy="240" r="190" fill="#fff" fill-opacity=".1"/>${stars.join('')}<g transform="translate(222 102) scale(1.38)">${draw?.(hue) ?? ''}</g>`,
  );
}

/** A small icon in one colour without a background, to be tinted. */
export const drawMark = () =>
  svg(24, 24, '<path d="M12 1l2.9 7.1L22 11l-7.1 2.9L12 21l-2.9-7.1L2 11l7.1-2.9z" fill="#fff"/>');
