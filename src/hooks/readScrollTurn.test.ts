import { readScrollTurn } from './readScrollTurn';

test.each([
  ['more than 20 down hides the bar', 121, 100, 1],
  ['more than 20 up brings it back', 79, 100, 0],
  ['exactly 20 down changes nothing', 120, 100, undefined],
  ['exactly 20 up changes nothing', 80, 100, undefined],
  ['the way back from a pull leaves it', 0, -60, undefined],
  ['a bounce past the end is ignored', 1201, 100, undefined],
])('%s', (_, y, turningPoint, goal) => {
  const scroll = {
    contentOffset: { x: 0, y },
    contentSize: { width: 390, height: 2000 },
    layoutMeasurement: { width: 390, height: 800 },
  };
  expect(readScrollTurn(scroll, turningPoint)).toBe(goal);
});

test('a list that has become short brings the bar back', () => {
  const scroll = {
    contentOffset: { x: 0, y: 0 },
    contentSize: { width: 390, height: 300 },
    layoutMeasurement: { width: 390, height: 800 },
  };
  expect(readScrollTurn(scroll, 100)).toBe(0);
  expect(readScrollTurn(scroll, 0)).toBeUndefined();
});
