import { moveRow, placeRows, scrollAtEdge } from './rowPlaces';

const inOrder = (places: Readonly<Record<string, number>>) =>
  Object.keys(places)
    .sort((a, b) => (places[a] ?? NaN) - (places[b] ?? NaN))
    .join('');

test.each([
  ['b', 3, 'acdb'],
  ['c', 0, 'cabd'],
  ['a', 1, 'bacd'],
  ['d', 3, 'abcd'],
  // Deleted while it was held.
  ['gone', 1, 'abcd'],
])('%s goes to place %i, and the others close up', (key, to, order) => {
  expect(inOrder(moveRow(placeRows(['a', 'b', 'c', 'd']), key, to))).toBe(order);
});

test('a list scrolls only under a row near its edges, and faster the nearer it is', () => {
  const at = (top: number) => scrollAtEdge(top, 60, 600);
  expect([at(41), at(300), at(499)]).toEqual([0, 0, 0]);
  expect(at(10)).toBeLessThan(at(30));
  expect(at(30)).toBeLessThan(0);
  expect(at(540)).toBeGreaterThan(at(510));
  expect(at(510)).toBeGreaterThan(0);
});
