import { chooseThumb, moveThumb, stopAt } from './slider';

test('a touch means the nearest stop, also beyond the rail', () => {
  expect([-20, 0, 24, 26, 100, 500].map((place) => stopAt(place, 300, 6))).toEqual([0, 0, 0, 1, 2, 6]);
});

test.each([
  [[3], 0, true, 0],
  [[1, 5], 2, true, 0],
  [[1, 5], 4, false, 1],
  // Together at the right end the lower one has to give way, at the left end the upper one.
  [[6, 6], 6, false, 0],
  [[0, 0], 0, true, 1],
])(
  'of the thumbs at %j a touch at %d (rightward: %s) moves number %d',
  (stops, touched, isRightward, thumb) => {
    expect(chooseThumb(stops, touched, isRightward)).toBe(thumb);
  },
);

test('a thumb stops at the other one', () => {
  expect(moveThumb([1, 4], 0, 6)).toEqual([4, 4]);
  expect(moveThumb([1, 4], 1, 0)).toEqual([1, 1]);
  expect(moveThumb([3], 0, 5)).toEqual([5]);
});
