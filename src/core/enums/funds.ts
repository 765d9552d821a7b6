import type { ValueOf } from './valueOf';

/** Stages of a funding round, in the order of the filter and in the spelling of the service. */
export const FundingRoundTypes = {
  Angel: 'ANGEL',
  PreSale: 'PRESALE',
  Seed: 'SEED',
  ExtendedSeed: 'Extended Seed',
  PreSeed: 'PRE SEED',
  ExtendedPreSeed: 'Extended Pre-Seed',
  Strategic: 'STRATEGIC',
  PreSeriesA: 'Pre-Series A',
  SeriesA: 'SERIES A',
  ExtendedSeriesA: 'Extended Series A',
  ExtendedSeriesB: 'Extended Series B',
  PreSeriesB: 'Pre-Series B',
  SeriesB: 'SERIES B',
  SeriesC: 'SERIES C',
  ExtendedSeriesC: 'Extended Series C',
  SeriesD: 'SERIES D',
  ExtendedSeriesD: 'Extended Series D',
  SeriesE: 'Series E',
  SeriesF: 'Series F',
  SeriesG: 'Series G',
  SeriesH: 'Series H',
  PrivateTokenSase: 'Private Token Sale',
  IPO: 'IPO',
  PostIPO: 'Post-IPO',
  PostIPODebt: 'Post-IPO Debt',
  DebtFinancing: 'Debt Financing',
  TreasuryDiversification: 'Treasury Diversification',
  Undisclosed: 'Undisclosed',
  Grant: 'Grant',
  MA: 'M&A',
} as const;
export type FundingRoundTypes = ValueOf<typeof FundingRoundTypes>;

export const FundingRoundsSortValue = {
  date: 'date',
  raise: 'raise',
} as const;
export type FundingRoundsSortValue = ValueOf<typeof FundingRoundsSortValue>;

export const EnumFundingRoundTokenTradingStatus = {
  all: 'All',
  traded: 'Traded',
  notTraded: 'Not Traded',
} as const;
export type EnumFundingRoundTokenTradingStatus = ValueOf<typeof EnumFundingRoundTokenTradingStatus>;

/** What a request sends for each choice of `EnumFundingRoundTokenTradingStatus`. */
export const EnumFundingRoundTokenTradingStatusApi = {
  All: 'all',
  Traded: 'withToken',
  'Not Traded': 'noToken',
} as const;
export type EnumFundingRoundTokenTradingStatusApi = ValueOf<typeof EnumFundingRoundTokenTradingStatusApi>;

/** The role of an investor in a round. */
export const EnumFundType = {
  LEAD: 'LEAD',
  NORMAL: 'NORMAL',
} as const;
export type EnumFundType = ValueOf<typeof EnumFundType>;

export const EnumFundDetailTabs = {
  team: 'team',
  portfolio: 'portfolio',
  fundingRounds: 'fundingRounds',
} as const;
export type EnumFundDetailTabs = ValueOf<typeof EnumFundDetailTabs>;

export const FundsListSortValue = {
  default: 'default',
  portfolio: 'portfolio',
  latestDeal: 'latestDeal',
} as const;
export type FundsListSortValue = ValueOf<typeof FundsListSortValue>;
