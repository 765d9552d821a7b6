import { countDaysSince, findCoinKey, writeFollowingDate } from './followings';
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

test('a following tells its age, its date and its coin', () => {
  const now = new Date(2026, 6, 10, 12);
  expect(countDaysSince(new Date(2026, 6, 2, 13).toISOString(), now)).toBe(7);
  expect(countDaysSince(new Date(2026, 6, 20).toISOString(), now)).toBeLessThan(1);
  expect(writeFollowingDate(new Date(2026, 2, 5).toISOString(), now)).toBe('5 Mar');
  expect(writeFollowingDate(new Date(2025, 2, 5).toISOString(), now)).toBe('5 Mar 2025');
  expect(findCoinKey('https://example.com/en/price/bitcoin?from=x/y#top')).toBe('bitcoin');
  expect(findCoinKey('https://example.com/price/bitcoin/')).toBe('bitcoin');
});
