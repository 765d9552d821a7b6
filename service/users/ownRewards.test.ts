import { findReward, momentOf, rewards, type Reward } from '../data/rewards';
import { addAccount, countOwners } from './accounts';
import { holdingOf, take } from './ownRewards';

const reward = (slug: string): Reward => findReward(slug) ?? rewards[0]!;
const person = (points: number) =>
  addAccount({
    email: `${Math.random()}@example.com`,
    dailyBonus: { points, chain: 0, attempts: 0, claims: [] },
  });
const buy = (account: ReturnType<typeof person>, slug: string, now = Date.now()) =>
  take(account, reward(slug), countOwners(slug), now);

test('a reward is bought once, for its price, and brings its codes', () => {
  const buyer = person(200);
  const { amount, codes = 0 } = reward('hardware-wallet-discount');
  expect(holdingOf(buyer, 'hardware-wallet-discount')).toEqual({ rewards: [] });
  expect(buy(buyer, 'hardware-wallet-discount')).toBeUndefined();
  expect(buy(buyer, 'hardware-wallet-discount')).toBe('owned');
  expect(buyer.dailyBonus.points).toBe(200 - amount);
  expect(holdingOf(buyer, 'hardware-wallet-discount')).toEqual({ rewards: [{ data: expect.any(String) }] });

  const others = Array.from({ length: codes }, () => buy(person(200), 'hardware-wallet-discount'));
  expect(others.filter((refusal) => refusal === undefined)).toHaveLength(codes - 1);
});

test('a raffle is undecided until its draw, and sells no tickets after it', () => {
  const buyer = person(200);
  const { until = 0 } = reward('arbitrum-raffle');
  expect(buy(buyer, 'arbitrum-raffle')).toBeUndefined();
  expect(holdingOf(buyer, 'arbitrum-raffle').isWinner).toBeUndefined();
  expect(buy(person(200), 'arbitrum-raffle', momentOf(until))).toBe('over');

  buyer.rewards![0]!.hasLuck = true;
  jest.useFakeTimers({ now: momentOf(until) });
  expect(holdingOf(buyer, 'arbitrum-raffle').isWinner).toBe(true);
  jest.useRealTimers();
  expect(buy(person(0), 'sui-raffle')).toBe('tooDear');
});
