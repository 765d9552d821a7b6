import type { ValueOf } from './valueOf';

/** A raffle, or first come, first served. */
export const RewardQuestType = {
  LOTTERY: 'lottery',
  FCFS: 'firstComeFirstServed',
} as const;
export type RewardQuestType = ValueOf<typeof RewardQuestType>;

export const RewardQuestTypeLimit = {
  LIMITED: 'Limited',
  UNLIMITED: 'Unlimited',
} as const;
export type RewardQuestTypeLimit = ValueOf<typeof RewardQuestTypeLimit>;

export const RewardRaffleType = {
  TOKEN: 'token',
  NFT: 'nft',
} as const;
export type RewardRaffleType = ValueOf<typeof RewardRaffleType>;

export const RewardFCFSType = {
  NFT: 'nft',
  TOKEN: 'token',
  CUSTOM: 'custom',
} as const;
export type RewardFCFSType = ValueOf<typeof RewardFCFSType>;

/** Shown as it stands, without translation. */
export const RewardQuestStatus = {
  ACTIVE: 'Active',
  FINISHED: 'Finished',
} as const;
export type RewardQuestStatus = ValueOf<typeof RewardQuestStatus>;

export const RewardTicketStatus = {
  START: 'start',
  WAIT: 'wait',
  WINNER: 'winner',
  LOSE: 'lose',
} as const;
export type RewardTicketStatus = ValueOf<typeof RewardTicketStatus>;

export const RewardsSortBy = {
  NEWEST: 'newest',
  OLDEST: 'oldest',
  LOW_TO_HIGH: 'lowToHigh',
  HIGH_TO_LOW: 'highToLow',
} as const;
export type RewardsSortBy = ValueOf<typeof RewardsSortBy>;

/** The filter row of the reward shop. */
export const EnumFilterButton = {
  all: 'all',
  active: 'active',
  available: 'available',
  unavailable: 'unavailable',
} as const;
export type EnumFilterButton = ValueOf<typeof EnumFilterButton>;
