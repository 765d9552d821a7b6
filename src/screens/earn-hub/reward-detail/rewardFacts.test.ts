import type { TShopItem } from '@/core/records';

import {
  getIsHideTicket,
  getRewardStatus,
  prizePoolOf,
  supplyCountOf,
  type RewardRecord,
} from './rewardFacts';

const reward = (fields: Partial<TShopItem>): TShopItem => ({
  id: 1,
  slug: 'cap',
  title: 'Cap',
  amount: 10,
  ...fields,
});
const raffle = { questType: 'lottery' } as const;
const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000).toISOString();
const ticket = [{ data: 'ticket' }];

test.each([
  ['tokens', { rewardData: { tokensAmount: 500 }, coin: { symbol: 'ARB' } }, '500 ARB'],
  ['codes', { availablePromoCodes: 12 }, '12'],
  ['codes in place of no tokens', { rewardData: { tokensAmount: 0 }, availablePromoCodes: '7' }, '7'],
  ['NFTs of a raffle', { ...raffle, rewardType: 'nft', rewardData: { nftAmount: 20 } }, '20 NFTs'],
  ['a raffle of which nothing is told', { ...raffle, rewardType: 'token', availablePromoCodes: 3 }, ''],
] as const)('the pool of %s', (_name, fields, pool) => {
  expect(prizePoolOf(reward(fields))).toBe(pool);
});

test('an unlimited supply has no number, unless it has run out', () => {
  const unlimited = { questData: { type: 'Unlimited' } } as const;
  expect(supplyCountOf(reward({ ...unlimited, availablePromoCodes: 3 }))).toBe('∞');
  expect(supplyCountOf(reward({ ...unlimited, availablePromoCodes: '0' }))).toBe('0');
  expect(supplyCountOf(reward({}))).toBe(0);
});

test.each([
  ['nothing for a reward that is no raffle', { rewards: ticket, isWinner: true }, '', false],
  ['waits for a buyer', { ...raffle, endTime: tomorrow }, 'start', false],
  ['waits for the draw', { ...raffle, endTime: tomorrow, rewards: ticket }, 'wait', false],
  ['without a code waits too', { ...raffle, rewards: [{}] }, 'wait', false],
  ['has won', { ...raffle, rewards: ticket, isWinner: true }, 'winner', false],
  ['has won what is still to come', { ...raffle, rewards: [], isWinner: true }, 'winner', false],
  ['has lost', { ...raffle, rewards: ticket, isWinner: false }, 'lose', false],
  ['came too late', { ...raffle, rewards: [] }, 'start', true],
] satisfies [string, Partial<RewardRecord>, string, boolean][])(
  'a ticket %s',
  (_name, record, status, isHidden) => {
    expect(getRewardStatus(record)).toBe(status);
    expect(getIsHideTicket(record, new Date())).toBe(isHidden);
  },
);
