import { randomInt } from 'node:crypto';

import { RewardQuestType } from '@/core/enums';
import type { TShopItemRewardsReply } from '@/core/records';

import { findReward, isOver, type Reward } from '../data/rewards';
import type { Account } from './accounts';

/** A reward that somebody has bought: its codes or tickets, and whether it wins if it is a raffle. */
export type OwnReward = { slug: string; at: number; codes: string[]; hasLuck: boolean };

const isRaffle = ({ questType }: Reward) => questType === RewardQuestType.LOTTERY;

/** A raffle without a date counts as drawn. */
const isDrawn = (reward: Reward) => isRaffle(reward) && (reward.until === undefined || isOver(reward));

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const letters = (count: number) =>
  Array.from({ length: count }, () => LETTERS[randomInt(LETTERS.length)]).join('');

function newCode({ isLink }: Reward) {
  const code = `${letters(4)}-${letters(4)}-${letters(4)}`;
  return isLink ? `https://gifts.ovalix.example/redeem/${code}` : code;
}

export const newOwnReward = (reward: Reward, at: number, fields: Partial<OwnReward> = {}): OwnReward => ({
  slug: reward.slug,
  at,
  codes: [newCode(reward)],
  hasLuck: randomInt(4) === 0,
  ...fields,
});

/** How many codes are left after what the people of this service have taken. */
export const codesLeft = (reward: Reward, taken: number) =>
  reward.codes === undefined ? undefined : Math.max(0, reward.codes - taken);

/** Buys a reward, or says why not. */
export function take(
  account: Account,
  reward: Reward,
  taken: number,
  now: number,
): 'owned' | 'over' | 'tooDear' | undefined {
  const own = (account.rewards ??= []);
  if (own.some(({ slug }) => slug === reward.slug)) return 'owned';
  if (isOver(reward, now) || isDrawn(reward) || codesLeft(reward, taken) === 0) return 'over';
  if (account.dailyBonus.points < reward.amount) return 'tooDear';
  account.dailyBonus.points -= reward.amount;
  own.unshift(newOwnReward(reward, now));
  return undefined;
}

/** What somebody holds of a reward. Who has bought none holds nothing, and has neither won nor lost. */
export function holdingOf({ rewards = [] }: Account, slug: string): TShopItemRewardsReply {
  const reward = findReward(slug);
  const own = rewards.find((one) => one.slug === slug);
  if (!reward || !own) return { rewards: [] };
  return {
    isWinner: isDrawn(reward) ? own.hasLuck : undefined,
    rewards: own.codes.map((data) => ({ data })),
  };
}
