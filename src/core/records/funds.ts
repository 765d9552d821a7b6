import type { EnumFundDetailTabs } from '@/core/enums';

import type { TDateText, TImageSizes, TLink, TNumeric } from './shared';

export type TFundFollowing = {
  following_date: TDateText;
  username?: string;
  profile_image_url?: string;
  coin_link?: string;
  twitter_url?: string;
};

export type TFundListItem = {
  slug: string;
  name?: string;
  logo?: string;
  type?: string;
  tier?: number;
  retailRoi?: number;
  portfolio?: number;
  portfolioData?: { key: string; icon?: string }[];
  latestDeal?: { date?: TDateText; name: string; icon?: string; raise?: number };
  twitterData?: { latestFollowings?: TFundFollowing[] };
};

export type TFundsListAvailableFilters = {
  type?: string[];
  tier?: number[];
  location?: string[];
  focusArea?: string[];
};

/** The investors' activity in percent above or below the monthly average of the last year. */
export type TFundInvestmentActivity = { activity?: number };

export type TFundTopInvestor = { slug: string; logo?: string; count: number };

export type TFundInvestmentFocusItem = { name: string; slug: string; percent: number };

export type TFundDetail = {
  id: number;
  slug: string;
  name: string;
  images?: TImageSizes;
  tier?: number;
  category?: { name: string };
  tabs?: EnumFundDetailTabs[];
  investments?: number;
  roi?: number;
  topInvestments?: { key: string; logo?: string; name: string }[];
  description?: string;
  shortDescription?: string;
  links?: TLink[];
  country?: string;
};

/** The open top bucket has no `raiseTo`. */
export type TFundAvgRoundRaise = { raiseFrom: number; raiseTo?: number; percent: number };

export type TFundCountry = { country: string; count: number };

export type TFundFocusArea = { tag: string; percent: number };

export type TFundPreferredStage = { type: string; percent: number };

export type TFundRecentFundingRound = {
  coinKey: string;
  coinName: string;
  coinLogo?: string;
  categoryName?: string;
  date?: TDateText;
  showOnlyYear?: boolean;
  raise?: number;
  stage?: string;
};

export type TFundInvestmentTrackPoint = {
  date: TDateText;
  showOnlyYear?: boolean;
  leadCount: number;
  normalCount: number;
};

export type TFundTrending = { slug: string; name: string; tier?: number; images?: TImageSizes };

export type TFundSocialActivity = {
  twitter_score?: number;
  followers_count?: number;
  latest_followings?: TFundFollowing[];
};

export type TGainerLoserCoin = { key: string; image?: string; symbol: string; percent: TNumeric };

export type TGainersLosersData = { gainers: TGainerLoserCoin[]; losers: TGainerLoserCoin[] };
