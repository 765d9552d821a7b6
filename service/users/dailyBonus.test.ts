import { challengeOf, claim, type DailyBonusState, toDailyBonus } from './dailyBonus';

const DAY = 24 * 60 * 60 * 1000;
const noon = 100 * DAY + DAY / 2;

let state: DailyBonusState;
const claimAt = (time: number, besides = 0) => claim(state, challengeOf(state).answer + besides, 1, time);

beforeEach(() => {
  state = { points: 0, chain: 0, attempts: 0, claims: [] };
});

test('points grow from day to day, and begin anew after a day without a claim', () => {
  expect(claimAt(noon)).toBeUndefined();
  expect(claimAt(noon + 1)?.message).toMatch('claimed already');
  expect(claimAt(noon + DAY)).toBeUndefined();
  expect(state).toMatchObject({ points: 25, chain: 2 });
  expect(toDailyBonus(state, noon + 3 * DAY).daily?.chain).toBe(0);
  claimAt(noon + 3 * DAY);
  expect(state).toMatchObject({ points: 35, chain: 1 });
});

test('a picture stays right on one device when the other one asks for it or answers wrongly', () => {
  const { answer } = challengeOf(state);
  challengeOf(state);
  claimAt(noon, 20);
  expect(claim(state, answer, 1, noon)).toBeUndefined();
});

test('three wrong answers lock the claim for a while, even to the right one', () => {
  expect([1, 2, 3].map(() => claimAt(noon, 20)?.attempt)).toEqual([1, 2, 3]);
  const resetsAt = claimAt(noon + 1)?.resetsAt ?? 0;
  expect(resetsAt).toBeGreaterThan(noon);
  expect(claimAt(resetsAt)).toBeUndefined();
});
