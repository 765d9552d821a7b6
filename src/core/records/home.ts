import type { EnumStoryActionType, enumAdBannerType } from '@/core/enums';

import type { TCoinListItem } from './coins';
import type { TNumeric } from './shared';

export type THomeGlobalInfo = {
  allCurrencies: number;
  totalMarketCap: number;
  totalVolume24h: number;
  btcDominance: number;
  gas?: { average?: { gasPriceGwei?: TNumeric } };
};

export type THomeScreenData = {
  global: THomeGlobalInfo;
  coins: {
    topRanked: TCoinListItem[];
    topGainers: TCoinListItem[];
    topLosers: TCoinListItem[];
    newAth: TCoinListItem[];
    newAtl: TCoinListItem[];
  };
};

/** The two charts name their change differently. */
export type TMarketWidgets = {
  fearAndGreedIndex?: { today?: number };
  altcoinIndex?: { current?: number };
  btcDominanceChart?: {
    btcDominance?: number;
    changePercent?: number;
    values?: number[];
    timestamps?: number[];
  };
  marketCapChart?: { current?: number; percentChange?: number; values?: number[]; timestamps?: number[] };
};

export type TStorySlide = {
  slide_id: number;
  img: string;
  text: string;
  actionType?: EnumStoryActionType;
  actionLink?: string;
  actionText?: string;
  /** `params` is the JSON text of the route's parameters between two extra characters. */
  app?: { routeName: string; params?: string };
};

export type TStoryGroup = { id: number; logo: string; name: string; priority: number; slides: TStorySlide[] };

export type TAdBanner = {
  bannerType: enumAdBannerType;
  title?: string;
  buttonText?: string;
  url?: string;
  image?: string;
  icon?: string;
};

/** What the service says of the running version: "major" must update, "minor" may. */
export type TAppVersionCheck = { data?: { updateStatus?: string } };

export type TIssueReport = { contact: string; subject: string; description: string };

/** Any `status` says that the report arrived. */
export type TIssueReportReply = { status?: string };
