import type { ValueOf } from './valueOf';

export const CrowdsaleType = {
  PRIVATE_PRESALE: 'Private/Pre-sale',
  PRIVATE: 'Private',
  PRIVATE2: 'Private 2',
  PRESALE: 'Pre-sale',
  STRATEGIC: 'Strategic',
  STRATEGIC2: 'Strategic 2',
  SEED: 'Seed',
  KOL: 'KOL',
  PRE_SEED: 'Pre-Seed',
  ANGEL: 'Angel',
  ICO: 'ICO',
  IEO: 'IEO',
  IDO: 'IDO',
  NODE_SALE: 'Node Sale',
  Launchpool: 'Launchpool',
} as const;
export type CrowdsaleType = ValueOf<typeof CrowdsaleType>;

export const CrowdsaleStatus = {
  ACTIVE: 'active',
  UPCOMING: 'upcoming',
  PAST: 'past',
} as const;
export type CrowdsaleStatus = ValueOf<typeof CrowdsaleStatus>;

/** Kinds of fundraising cards on a coin's token-sale tab. */
export const CoinIcoRoundsType = {
  crowdsale: 0,
  launchpool: 1,
  fundingRound: 2,
  nodeSale: 3,
} as const;
export type CoinIcoRoundsType = ValueOf<typeof CoinIcoRoundsType>;

export const CoinAllocationUnlockType = {
  LINEAR: 'linear',
  NONLINEAR: 'nonlinear',
} as const;
export type CoinAllocationUnlockType = ValueOf<typeof CoinAllocationUnlockType>;

export const CoinAllocationFrequency = {
  DAY: 'day',
  WEEK: 'week',
  MONTH: 'month',
  QUARTER: 'quarter',
  YEAR: 'year',
} as const;
export type CoinAllocationFrequency = ValueOf<typeof CoinAllocationFrequency>;

export const ICOSortValue = {
  when: 'when',
  till: 'till',
  raise: 'raise',
  initialCap: 'initialCap',
  roi: 'roi',
  athRoi: 'athRoi',
} as const;
export type ICOSortValue = ValueOf<typeof ICOSortValue>;

export const TokenUnlockListSortValue = {
  date: 'date',
  nextUnlockPercent: 'nextUnlockPercent',
  unlockedTokensPercent: 'unlockedTokensPercent',
  lockedTokensPercent: 'lockedTokensPercent',
} as const;
export type TokenUnlockListSortValue = ValueOf<typeof TokenUnlockListSortValue>;
