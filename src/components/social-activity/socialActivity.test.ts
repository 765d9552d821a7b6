import { findCoinKey } from './followings';
import { fillSegments } from './scoreSegments';

test.each([
  [0, [0, 0, 0, 0]],
  [500, [50, 0, 0, 0]],
  [1000, [100, 25, 0, 0]],
  [16000, [1600, 400, 100, 50]],
  [40000, [100, 100, 100, 100]],
])('a score of %d fills the bar by %j', (score, fills) => {
  expect(fillSegments(score).map(({ fill }) => fill)).toEqual(fills);
});

test('a link leads to its coin', () => {
  expect(findCoinKey('https://example.com/en/price/bitcoin?from=x/y#top')).toBe('bitcoin');
  expect(findCoinKey('https://example.com/price/bitcoin/')).toBe('bitcoin');
});
