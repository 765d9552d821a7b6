import type { RewardFCFSType, RewardQuestType, RewardRaffleType, RewardsSortBy } from '@/core/enums';

import type { TDateText, TNumeric } from './shared';

export type TGamificationPage<Item> = { data: Item[]; total: number; limit: number; skip: number };

/** A reward of the shop, also as the user's own. */
export type TShopItem = {
  id: number | string;
  slug: string;
  title: string;
  description?: string;
  image?: string;
  /** The price in points. */
  amount: number;
  availablePromoCodes?: TNumeric;
  questType?: RewardQuestType;
  questData?: { type?: 'Limited' | 'Unlimited' };
  rewardType?: RewardFCFSType | RewardRaffleType;
  rewardData?: {
    nftAmount?: number;
    tokensAmount?: number;
    winnersAmount?: number;
    name?: string;
    hyperlink?: string;
    hyperlinkName?: string;
  };
  coin?: { symbol?: string };
  blockchain?: { icon?: string; name: string };
  startTime?: TDateText;
  endTime?: TDateText;
  createdAt?: TDateText;
};

export type TShopItemReply = { writeOff: TShopItem };

/** `data` is a promo code or a link; a raffle ticket may have neither. */
export type TShopItemReward = { data?: string };

/** `isWinner` stays unset while a raffle is undecided. */
export type TShopItemRewardsReply = { isWinner?: boolean; rewards: TShopItemReward[] };

export type TMissionHistoryItem = {
  id: number | string;
  title: string;
  description?: string;
  sum: number;
  dateOfReceive: TDateText;
};

export type TDailyBonus = {
  /** The amounts of the seven days of a chain. */
  rewards?: TNumeric[];
  /** `chain` counts the claims in a row; `endDay` is the day of the last one. */
  daily?: { chain?: number; endDay?: TDateText };
};

/** `result` tells whether the points were credited. */
export type TDailyBonusClaim = { result: boolean };

/** A refused claim: `attempt` counts the failures, `resetsAt` (milliseconds) ends a lock. */
export type TDailyBonusRefusal = { statusCode: number; message: string; attempt?: number; resetsAt?: number };

export type TEarnHubListQuery = { skip?: number; limit?: number; lang?: string; sortBy?: RewardsSortBy };
