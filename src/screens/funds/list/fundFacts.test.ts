/*
 * Checks the plain functions behind the list of funds, without drawing anything: ages of
 * followings and deals, the search by name, and the activity gauge. Ages are counted from one
 * fixed moment, so the results don't depend on the day of the run.
 */
import { nameActivity, placeMarker } from './activityGauge';
import { findFundNames } from './findFunds';
import { ageOfDeal, countFollowings } from './fundFacts';

const now = new Date('2026-06-15T12:00:00Z');
const daysAgo = (days: number) => new Date(now.getTime() - days * 24 * 60 * 60 * 1000).toISOString();

test.each([
  [[3, 20], { isFresh: true, count: 1 }],
  [[20, 30], { isFresh: false, count: 2 }],
  [[40], { isFresh: false, count: 0 }],
])('followings of %j days ago', (days, badge) => {
  const followings = days.map((age) => ({ following_date: daysAgo(age) }));
  expect(countFollowings(followings, now)).toEqual(badge);
});

test('a deal fades with its age', () => {
  // The pairs 10 and 11, 30 and 31 stand on both sides of the two limits.
  expect([10, 11, 30, 31].map((days) => ageOfDeal(daysAgo(days), now))).toEqual([
    'fresh',
    'recent',
    'recent',
    'old',
  ]);
});

test('a search finds the whole names that the service knows', () => {
  const funds = [
    { key: 'a', name: 'Oakline Labs' },
    { key: 'b', name: 'Birch', symbol: 'LAB' },
    { key: 'c', name: 'Cedar' },
  ];
  expect(findFundNames('lab', funds)).toEqual(['Oakline Labs', 'Birch']);
  // The blank at the end is ignored, and the longer text no longer matches the symbol LAB.
  expect(findFundNames('labs ', funds)).toEqual(['Oakline Labs']);
  expect(findFundNames('  ', funds)).toBeUndefined();
});

test('the usual activity stands at the top of the ring', () => {
  expect([-100, -55, -10, 9.9, 10, 55, 130].map(nameActivity)).toEqual([
    'lowest',
    'low',
    'normal',
    'normal',
    'high',
    'highest',
    'highest',
  ]);
  // These values stand at 153, about 270 and 405 degrees.
  const [lowest, usual, highest] = [-100, 0, 115].map(placeMarker);
  expect(lowest!.x).toBeLessThan(usual!.x);
  expect(highest!.x).toBeGreaterThan(usual!.x);
  // On the screen y grows downwards, so the top of the ring has the smallest y.
  expect(usual!.y).toBeLessThan(Math.min(lowest!.y, highest!.y));
});
