import { readHashColor } from './hashColor';

/** The first bytes of the summary of a picture in one colour. */
function summarize(red: number, green: number, blue: number) {
  const light = Math.round((63 * (red + green + blue)) / 3 / 255);
  const yellow = Math.round(31.5 + 31.5 * (((red + green) / 2 - blue) / 255));
  const redder = Math.round(31.5 + 31.5 * ((red - green) / 255));
  const head = light | (yellow << 6) | (redder << 12);
  return btoa(String.fromCharCode(head & 255, (head >> 8) & 255, head >> 16, 7, 7));
}

test.each([
  [255, 0, 0],
  [0, 255, 0],
  [247, 147, 26],
  [98, 126, 234],
  [255, 255, 255],
  [0, 0, 0],
])('finds the colour %i, %i, %i', (...color) => {
  readHashColor(summarize(...color)).forEach((value, part) => {
    expect(Math.abs(value - (color[part] ?? 0))).toBeLessThan(9);
  });
});
