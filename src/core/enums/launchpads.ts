import type { ValueOf } from './valueOf';

export const PlatformsType = {
  ICO: 'ICO',
  IEO: 'IEO',
  IDO: 'IDO',
} as const;
export type PlatformsType = ValueOf<typeof PlatformsType>;

export const IdoPlatformsShield = {
  HOT: 'hot',
  NEW: 'new',
  TRENDING: 'trending',
} as const;
export type IdoPlatformsShield = ValueOf<typeof IdoPlatformsShield>;

export const LaunchpadListSortValue = {
  default: 'default',
  total: 'total',
  roi: 'roi',
  athRoi: 'athRoi',
} as const;
export type LaunchpadListSortValue = ValueOf<typeof LaunchpadListSortValue>;

export const LaunchpadDetailTabType = {
  past: 'past',
  active: 'active',
  upcoming: 'upcoming',
} as const;
export type LaunchpadDetailTabType = ValueOf<typeof LaunchpadDetailTabType>;

export const LaunchpadDetailListSortValue = {
  date: 'date',
  raise: 'raise',
  roi: 'roi',
  athRoi: 'athRoi',
} as const;
export type LaunchpadDetailListSortValue = ValueOf<typeof LaunchpadDetailListSortValue>;
