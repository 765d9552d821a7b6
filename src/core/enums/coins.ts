import type { ValueOf } from './valueOf';

export const TCoinType = {
  COIN: 'coin',
  TOKEN: 'token',
  ETF: 'etf',
  LEVERAGED_TOKEN: 'leveraged-token',
  FIAT: 'fiat',
  NO_TOKEN: 'no-token',
} as const;
export type TCoinType = ValueOf<typeof TCoinType>;

export const CoinType = TCoinType;
export type CoinType = TCoinType;

export const CoinLifeCycle = {
  SCHEDULED: 'scheduled',
  FUNDING: 'funding',
  CROWDSALE: 'crowdsale',
  TRADED: 'traded',
  INACTIVE: 'inactive',
} as const;
export type CoinLifeCycle = ValueOf<typeof CoinLifeCycle>;

/** Life cycles of the projects that a launchpad shows. */
export const coinLifeCyclesForRequest = [
  CoinLifeCycle.CROWDSALE,
  CoinLifeCycle.INACTIVE,
  CoinLifeCycle.FUNDING,
  CoinLifeCycle.TRADED,
];

export const EnumCoinChartType = {
  chart: 'chart',
  candle: 'candle',
} as const;
export type EnumCoinChartType = ValueOf<typeof EnumCoinChartType>;

/** Keys in the `tabs` of a coin: a tab of the coin screen opens only when its key is listed. */
export const EnumCoinDetailRestApiTabs = {
  overview: 'overview',
  ico: 'ico',
  vesting: 'vesting',
  exchanges: 'exchanges',
  team: 'team',
  news: 'news',
} as const;
export type EnumCoinDetailRestApiTabs = ValueOf<typeof EnumCoinDetailRestApiTabs>;

export const EnumLinkType = {
  REFERRAL: 'referral',
  WEBSITE: 'web',
  TWITTER: 'twitter',
  REDDIT: 'reddit',
  SLACK: 'slack',
  DISCORD: 'discord',
  BLOG: 'blog',
  GITHUB: 'github',
  GITLAB: 'gitlab',
  LINKEDIN: 'linkedin',
  FACEBOOK: 'facebook',
  GOOGLE_PLUS: 'google+',
  EXPLORER: 'explorer',
  WEIBO: 'weibo',
  CHAT: 'chat',
  MESSAGE_BOARD: 'messageboard',
  WECHAT: 'wechat',
  TELEGRAM: 'telegram',
  MEDIUM: 'medium',
  ANNOUNCEMENT: 'announcement',
  YOUTUBE: 'youtube',
  FEES: 'fees',
  WHITEPAPER: 'whitepaper',
  GITBOOK: 'gitbook',
} as const;
export type EnumLinkType = ValueOf<typeof EnumLinkType>;
