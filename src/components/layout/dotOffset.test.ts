import { dotOffset } from './dotOffset';

test.each([
  ['on a page', 1, [1, 0, -1]],
  ['between two pages', 0.25, [0.25, -0.75, -1]],
  ['on the last page', 2, [1, 1, 0]],
  ['from the last page to the first', 2.5, [-0.5, 1, 0.5]],
  ['back on the first page', 3, [0, 1, 1]],
])('%s', (_name, progress, offsets) => {
  expect([0, 1, 2].map((index) => dotOffset(progress, index, 3))).toEqual(offsets);
});
