/*
 * Checks placeInRange within the range, past both ends, on an empty range and without a low.
 */
import { placeInRange } from './placeInRange';

test.each([
  [125, 100, 200, 25],
  [90, 100, 200, 0],
  [210, 100, 200, 100],
  [100, 100, 100, 0],
  [100, undefined, 200, undefined],
])('a price of %d between %p and %p stands at %p', (price, low, high, place) => {
  expect(placeInRange(price, low, high)).toBe(place);
});
