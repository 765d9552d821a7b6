import type {
  CoinAllocationFrequency,
  CoinAllocationUnlockType,
  CrowdsaleStatus,
  CrowdsaleType,
  EnumCoinDetailRestApiTabs,
  TCoinType,
} from '@/core/enums';

import type { TCurrencyAmounts, TDateText, THistPrices, TImageSizes, TLink, TNumeric } from './shared';

export type TCoinDetail = {
  key: string;
  name: string;
  symbol?: string;
  rank?: number;
  image?: TImageSizes;
  type?: TCoinType;
  category?: string;
  categoryId?: number;
  tagIds?: number[];
  fundIds?: number[];
  /** The tabs that the service offers for the coin; it also lists tabs that the app doesn't have. */
  tabs?: (EnumCoinDetailRestApiTabs | 'arbitrage' | 'historical-data')[];
  existsOnTv?: boolean;
  priorityTradingViewExchange?: string;
  description?: string;
  shortDescription?: string;
  icoData?: { description?: string; additionalLinks?: { title: string; href: string }[] };
  links?: TLink[];
  tokens?: TCoinToken[];
  price?: TCurrencyAmounts;
  histData?: { high?: THistPrices; low?: THistPrices };
  histPrices?: THistPrices;
  athPrice?: TCurrencyAmounts;
  athMarketCap?: { dateUSD?: TDateText };
  marketCap?: number;
  fullyDilutedMarketCap?: number;
  /** In units of the coin. */
  volume24h?: number;
  availableSupply?: number;
  totalSupply?: number;
  maxSupply?: number;
  initialSupply?: number;
  icoFullyDilutedMarketCap?: number;
  crowdsales?: TCrowdsale[];
  icoStatus?: string;
  hasFundingRounds?: boolean;
};

export type TCoinToken = {
  platformName: string;
  platformKey?: string;
  address?: string;
  decimals?: number | null;
  explorerUrl?: string;
};

/** A return on a sale price: `value` is a multiple, `percentChange` a signed percent, both as text. */
export type TReturnOnSale = { value: string; percentChange: string };

export type TCrowdsale = {
  id: number;
  status: CrowdsaleStatus;
  type: CrowdsaleType;
  start?: TDateText;
  end?: TDateText;
  isClosed?: boolean;
  /** Rounds that have it come first, ascending. */
  priorityRating?: number;
  isSponsored?: boolean;
  price?: { USD?: number };
  raise?: { USD?: TNumeric };
  roi?: TReturnOnSale;
  athRoi?: TReturnOnSale;
  tokensForSale?: number;
  lockupPeriod?: string;
  idoPlatformKey?: string;
};

/** The token-sale rounds of every coin, by coin key. */
export type TCoinsCrowdsales = Record<string, TCrowdsale[]>;

export type TFundingRoundInvestor = { slug: string; name: string; logo?: string; type?: string };

export type TFundingRound = {
  type: string;
  date?: TDateText;
  showOnlyYear?: boolean;
  raise?: TNumeric;
  valuation?: number;
  price_usd?: TNumeric;
  tokens_for_sale?: TNumeric;
  lockup_period?: string;
  linkToAnnouncement?: string;
  /** The investors by tier. */
  investors?: Record<string, TFundingRoundInvestor[]>;
  roi?: TReturnOnSale;
  athRoi?: TReturnOnSale;
};

export type TCoinLaunchpool = {
  platform?: { key: string; name: string; icon?: string };
  startTime?: TDateText;
  endTime?: TDateText;
  token_pools?: { baseCoin: { icon?: string }; quoteCoin: { icon?: string } }[];
  tokensAmount?: TNumeric;
  avgReward?: TNumeric;
  lockupPeriod?: string;
};

export type TNodeSaleRound = {
  launchpad?: { key: string; name: string; image?: string };
  nodePriceFrom?: number;
  nodePriceTo?: number;
  nodesCount?: number;
  when?: TDateText;
  till?: TDateText;
};

export type TNodeSaleTier = {
  launchpad?: { key: string };
  tier: string;
  totalNodes?: number;
  price?: number;
};

export type TCoinNodeSales = {
  nodeSalesRounds?: TNodeSaleRound[];
  tiersData?: { totalRaised?: number; items?: TNodeSaleTier[] };
};

export type TCoinInvestorsList = { investors?: { name: string; image?: string; slug: string }[] };

/** Percentages are numbers of percent: 12.5 means 12.5 %. */
export type TCoinPriceStatistics = {
  marketCap?: number;
  fullyDilutedMarketCap?: number;
  athMarketCap?: number;
  volume24h?: number;
  volume24hRatio?: number;
  maxSupply?: number;
  totalSupply?: number;
  availableSupply?: number;
  availableSupplyPercent?: number;
  nextUnlockTokens?: number;
  nextUnlockPercent?: number;
  nextUnlockDate?: TDateText;
  nextUnlockInDays?: number;
  crowdsalePrice?: number;
  crowdsaleType?: string;
  crowdsaleDate?: TDateText;
  crowdsaleRoiRatio?: number;
  crowdsaleRoiPercent?: number;
  athPrice?: number;
  atlPrice?: number;
  athPriceDate?: TDateText;
  atlPriceDate?: TDateText;
  fromAthPrice?: number;
  fromAtlPrice?: number;
};

/** The volume samples of the last 24 hours, oldest first. */
export type TCoinVolumeChart = { values: number[] };

/** A member of a coin's or a fund's team. */
export type TTeamMember = { name: string; logo?: string; jobs?: string[]; links?: TLink[] };

export type TCoinAllocationShare = { name: string; percent: number };

export type TCoinTwitterInfo = { followersCount?: number; twitterScore?: number };

export type TVestingBatch = { date: TDateText; unlock_percent: number; is_tge: boolean };

export type TVestingAllocation = {
  name: string;
  tokens?: number;
  tokens_percent?: number;
  unlock_type?: CoinAllocationUnlockType;
  /** Ascending by date; empty when the service tracks no schedule for the allocation. */
  batches: TVestingBatch[];
  round_date?: TDateText;
  unlock_frequency_type?: CoinAllocationFrequency;
  unlock_frequency_value?: number;
  vesting_duration_type?: CoinAllocationFrequency;
  vesting_duration_value?: number;
};

export type TVestingTerms = { total_start_date: TDateText; tge_start_date: TDateText; links?: string[] };

export type TCoinVestingReply = { data: { allocations: TVestingAllocation[]; vesting: TVestingTerms } };
