import { placeThumb } from './placeThumb';

test.each([
  ['at its start', { track: 300, visible: 200, content: 800 }, 0, { width: 75, left: 0 }],
  ['at its end', { track: 300, visible: 200, content: 800 }, 600, { width: 75, left: 225 }],
  ['which all fits', { track: 300, visible: 200, content: 136 }, 0, { width: 300, left: 0 }],
  ['which just fits', { track: 300, visible: 200, content: 200 }, 0, { width: 300, left: 0 }],
])('the thumb of a table %s', (_name, widths, scrolled, thumb) => {
  expect(placeThumb(widths, scrolled)).toEqual(thumb);
});
