import { nextRowWindow, type RowWindow } from './rowWindow';

const SCREEN = 13;
const visibleFrom = (first: number, size = SCREEN) => ({ first, size });

/** Every window on the way, until it rests. */
function follow(start: RowWindow, visible: { first: number; size: number }, rowCount = 1000) {
  const way = [start];
  for (let at = start; way.length < 100; way.push(at)) {
    const next = nextRowWindow(at, visible, rowCount);
    if (next === at) return way;
    at = next;
  }
  throw new Error('The window never rests');
}

const restingAt = (first: number) => ({ first: first - 7, size: 27, slots: 27 });

test('the spare rows come one at a time after the first sight', () => {
  const sizes = follow({ first: 0, size: 12, slots: 12 }, visibleFrom(0)).map(({ size }) => size);
  expect(sizes).toEqual(Array.from({ length: 16 }, (_, step) => 12 + step));
});

test.each([
  ['down', 103, [93, 94, 95, 96]],
  ['up', 98, [93, 92, 91]],
  ['far down', 500, [93, 486, 487, 488, 489, 490, 491, 492, 493]],
  ['back to the top', 0, [93, 0]],
  ['to the end', 990, [93, 973]],
])('moved %s, it follows by single rows once it covers the screen', (_, first, firsts) => {
  expect(follow(restingAt(100), visibleFrom(first)).map((rows) => rows.first)).toEqual(firsts);
});

test.each([
  ['slowly down', 1, 94],
  ['fast down', 4, 101],
  ['fast up', -4, 85],
  ['faster than all spare rows reach', 40, 140],
])('a list that goes %s has as many rows ahead as it needs', (_, passed, first) => {
  expect(nextRowWindow(restingAt(100), visibleFrom(100 + passed), 1000, passed).first).toBe(first);
});

test('rows that are ready stay while the list slows down', () => {
  const leading = { first: 100, size: 27, slots: 27 };
  expect(nextRowWindow(leading, visibleFrom(101), 1000, 1)).toBe(leading);
});

test.each([
  ['a list that became short', visibleFrom(0), 5],
  ['a window that became low', visibleFrom(100, 4), 1000],
  ['a window that became high', visibleFrom(100, 50), 1000],
])('in %s every step covers the screen, each row in a slot of its own', (_, visible, rowCount) => {
  const steps = follow(restingAt(100), visible, rowCount).slice(1);
  expect(steps).not.toHaveLength(0);
  for (const { first, size, slots } of steps) {
    expect(first).toBeLessThanOrEqual(visible.first);
    expect(first + size).toBeGreaterThanOrEqual(visible.first + visible.size);
    expect(size).toBeLessThanOrEqual(slots);
  }
});
