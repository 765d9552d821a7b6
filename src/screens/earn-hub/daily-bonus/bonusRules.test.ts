import { afterClaim, answerOf, canClaim, readChain } from './bonusRules';

const rewards = ['10', 20, 30, 40, 50, 60, 100];

test.each([
  [0, { day: 0, todayReward: 10, claimedReward: 100 }],
  [4, { day: 4, todayReward: 50, claimedReward: 40 }],
  [9, { day: 2, todayReward: 30, claimedReward: 20 }],
])('after %i claims in a row', (chain, days) => {
  expect(readChain({ rewards, daily: { chain } })).toEqual(days);
});

test('nothing is known before the bonus has come, and the first claim begins a chain', () => {
  expect(readChain()).toEqual({ day: 0, todayReward: 0, claimedReward: 0 });
  expect(readChain(afterClaim({ rewards }, 0))).toEqual({ day: 1, todayReward: 20, claimedReward: 10 });
});

test('a chain goes on the next day, and begins anew after a day without a claim', () => {
  const bonus = { daily: { chain: 4, endDay: '2026-03-28T12:00:00Z' } };
  const chains = ['2026-03-29T23:59:59Z', '2026-03-30T00:00:00Z'].map(
    (now) => afterClaim(bonus, Date.parse(now)).daily?.chain,
  );
  expect(chains).toEqual([5, 1]);
});

test('a day is one of the UTC calendar', () => {
  const bonus = { daily: { endDay: '2026-03-28T23:59:59Z' } };
  expect(canClaim(bonus, Date.parse('2026-03-28T23:59:59.999Z'))).toBe(false);
  expect(canClaim(bonus, Date.parse('2026-03-29T00:00:00Z'))).toBe(true);
  expect(canClaim({ daily: {} }, 0)).toBe(true);
});

test('the answer is the place of the thumb on the picture, or beside it', () => {
  expect([200, 0, 0.5, 334].map((distance) => answerOf(distance, 390))).toEqual([86, -114, -114, 220]);
});
