import type { Rgb } from '@/platform/hashColor';

/** How much each part of a colour adds to its brightness. */
const LIGHT = [0.2126, 0.7152, 0.0722] as const;
/** How screens turn numbers into light. */
const GAMMA = 2.2;
/** On anything darker, white text has a contrast of at least 4.5 to 1. */
const LIGHTEST = 0.18;

/** The colour, or a darker shade of it where white text would be hard to read. */
export function whiteTextGround(color: Rgb): string {
  const light = color.reduce((sum, part, at) => sum + (LIGHT[at] ?? 0) * (part / 255) ** GAMMA, 0);
  const share = light > LIGHTEST ? (LIGHTEST / light) ** (1 / GAMMA) : 1;
  return `rgb(${color.map((part) => Math.round(part * share)).join(', ')})`;
}
