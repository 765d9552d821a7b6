import { slideOffset } from './slideOffset';

test.each([
  [0, [0, 1, -1]],
  [0.25, [-0.25, 0.75, -1.25]],
  [2, [1, -1, 0]],
  [2.75, [0.25, 1.25, -0.75]],
  [3, [0, 1, -1]],
  [31, [-1, 0, 1]],
])('at %d of a ring of three', (progress, offsets) => {
  expect([0, 1, 2].map((index) => slideOffset(progress, index, 3))).toEqual(offsets);
});
