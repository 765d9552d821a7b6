import type { DropHuntingActivityStatus, DropHuntingTaskStatus } from '@/core/enums';

import type { TDateText } from './shared';

/** How exactly a reward's date is known. */
export type TDropHuntingActivityDateDisplay = 'YEAR' | 'QUARTER' | 'MONTH' | 'DATE' | 'DATE_TIME';

export type TDropHuntingActivity = {
  key: string;
  status: DropHuntingActivityStatus;
  statusUpdatedAt: TDateText;
  createdAt?: TDateText;
  rewardType: string;
  activityTypes: string[];
  /** US dollars; none when no task is open. */
  cost?: number | null;
  /** Minutes. */
  time?: number;
  checkLink?: string;
  linkToClaim?: string;
  coin?: {
    name: string;
    symbol?: string;
    icon?: string;
    totalRaise?: number;
    funds?: { logo?: string }[];
    twitterScore?: { twitterScore?: number; followersCount?: number };
  };
};

/** Unlike the other lists this one counts in `count`. */
export type TDropHuntingActivityPage = { data: TDropHuntingActivity[]; count: number };

type TDropHuntingActivityType = { key: string; name: string; count: number };

/** A category or tag of the activity filter. */
export type TDropHuntingOption = { id: number; name: string };

export type TDropHuntingAvailableFilters = {
  activityTypes: TDropHuntingActivityType[];
  rewardTypes: { key: string; name: string }[];
  categories: TDropHuntingOption[];
  tags: TDropHuntingOption[];
  ecosystems: { key: string; name: string }[];
  coins: { key: string; symbol?: string; name: string }[];
};

export type TDropHuntingTask = {
  title: string;
  type: string;
  status: DropHuntingTaskStatus;
  startDate?: TDateText | number;
  endDate?: TDateText | number;
  blockchains?: { icon?: string }[];
  description?: string;
  buttonName?: string;
  buttonUrl?: string;
  /** The app shows no exclusive tasks. */
  exclusive?: boolean;
};

export type TDropHuntingActivityDetail = {
  status: DropHuntingActivityStatus;
  checkLink?: string;
  linkToClaim?: string;
  cost?: number | null;
  time?: number;
  reward?: string;
  distributeDate?: TDateText | number;
  distributeDateDisplay?: TDropHuntingActivityDateDisplay;
  /** Likes minus dislikes. */
  rating?: number;
  tasks?: TDropHuntingTask[];
};

/** The user's own votes by activity key. */
export type TDropHuntingVotes = Record<string, number>;

export type TDropHuntingCurrentActivityOverview = {
  newActivities?: number;
  awardConfirmed?: number;
  rewardsToCheck?: number;
  recentlyDistributed: { avgRewardUSD?: number };
};

export type TDropHuntingNextReward = {
  key: string;
  coin?: { name: string; logo?: string };
  distributeDate?: TDateText;
  distributeEndDate?: TDateText;
  linkToClaim?: string;
};

export type TDropHuntingHotEvent = {
  key: string;
  name: string;
  logo?: string;
  firstType: string;
  typesCount: number;
  views: number;
};
