/** From 0 to 255. */
export type Rgb = readonly [red: number, green: number, blue: number];

/**
 * The average colour in the tiny summary of a picture (a "thumbhash", as base64). It begins with three numbers of six
 * bits, the lowest first: how light the colour is, how much more yellow than blue, and how much more red than green.
 */
export function readHashColor(hash: string): Rgb {
  const bytes = atob(hash.slice(0, 4));
  const head = bytes.charCodeAt(0) | (bytes.charCodeAt(1) << 8) | (bytes.charCodeAt(2) << 16);
  const light = (head & 63) / 63;
  const yellow = ((head >> 6) & 63) / 31.5 - 1;
  const red = ((head >> 12) & 63) / 31.5 - 1;

  // Light is the mean of all three, yellow the mean of red and green less blue, red less green.
  const blueShare = light - (2 / 3) * yellow;
  const redAndGreen = 3 * light - blueShare;
  return [toByte((redAndGreen + red) / 2), toByte((redAndGreen - red) / 2), toByte(blueShare)];
}

const toByte = (share: number) => Math.round(255 * Math.min(1, Math.max(0, share)));
