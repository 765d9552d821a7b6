import type { IdoPlatformsShield, PlatformsType } from '@/core/enums';

import type { TDateText, TKeyOption, TLink, TNumeric } from './shared';

/** A launchpad; the list and the detail fill different fields. */
export type TLaunchpad = {
  id?: number;
  key: string;
  name: string;
  /** The logo in the list; the detail sends it as `icon`. */
  image?: string;
  icon?: string;
  type?: PlatformsType;
  rank?: number;
  shield?: IdoPlatformsShield | (string & {});
  avgRoi?: { current?: number; ath?: number };
  projectCount?: { active?: number; upcoming?: number; total?: number };
  projectsCount?: number;
  totalFundsRaised?: number;
  enterPrice?: number;
  foundationDate?: TDateText;
  description?: string;
  links?: TLink[];
  tokenPlatforms?: { iconUrl?: string; name?: string }[];
  nativeToken?: { key: string };
  categoriesDistribution?: { name: string; percentage: number }[];
};

export type TLaunchpadsReply = { data: TLaunchpad[] };

export type TLaunchpadFilterOptions = { tokenPlatforms: TKeyOption[]; tags: TKeyOption[] };

export type TLaunchpadTokenSalesOverview = {
  avgCurrentRoi?: TNumeric;
  avgAthRoi?: TNumeric;
  projectCount: number;
  totalFundsRaised: number;
};

export type TLaunchpadTrendingItem = {
  key: string;
  name: string;
  image?: string;
  showAd?: boolean;
  viewCount: number;
  avgAthRoi?: TNumeric;
  projectCount: number;
  totalFundsRaised: number;
};

export type TLaunchpadWidgetTag = { key: string; name: string; coinsPercent: number };

export type TProjectsFundingPoint = {
  date: TDateText;
  projectsCount?: number;
  raised?: number;
};

export type TProjectsFundingReply = { data?: TProjectsFundingPoint[] };
