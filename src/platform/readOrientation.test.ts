import { readOrientation } from './readOrientation';

test.each([
  ['upright', 0, -1, 'portrait'],
  ['with its top to the left', -1, 0.1, 'landscape-left'],
  ['with its top to the right', 1, 0.1, 'landscape-right'],
  ['on its head', 0, 1, 'portrait-upside-down'],
  ['flat on a table', 0.1, 0.1, undefined],
])('a phone %s', (_, right, top, orientation) => {
  expect(readOrientation(right, top)).toBe(orientation);
});
