import type {
  CrowdsaleStatus,
  EnumConditions,
  FundingRoundsSortValue,
  FundingRoundTypes,
  ICOSortValue,
  TSortDirection,
} from '@/core/enums';

import type { TDateText, TKeyOption, TNumeric } from './shared';

/** An entry of a search reply: only the coin's key counts. */
export type TFoundCoin = { key: string };

export type TTokenSaleListItem = {
  key: string;
  name: string;
  image?: string;
  category?: { name: string };
  type?: string[];
  launchpads?: { name: string; image?: string }[];
  raise?: number;
  initialCap?: number;
  roi?: number;
  athRoi?: number;
  when?: TDateText;
  till?: TDateText;
};

export type TTokenSaleFilterOptions = {
  tokenSaleTypes?: string[];
  launchpads?: TKeyOption[];
  categories?: TKeyOption[];
  tags?: TKeyOption[];
  ecosystems?: TKeyOption[];
  blockchains?: TKeyOption[];
  funds?: TKeyOption[];
};

/** A coin may stand in the list several times, once for each of its rounds. */
export type TFundingRoundListItem = {
  key: string;
  name: string;
  icon?: string;
  category?: { name: string };
  date?: TDateText;
  showOnlyYear?: boolean;
  raise?: number;
  stage?: FundingRoundTypes | (string & {});
  funds?: { key: string; name: string; image?: string; type?: string }[];
  followersCount?: number;
  twitterScore?: number;
};

export type TFundingRoundFilterOptions = {
  funds?: TKeyOption[];
  categories?: TKeyOption[];
  tags?: TKeyOption[];
  ecosystems?: TKeyOption[];
  jurisdictions?: TKeyOption[];
};

export type TLaunchpoolListItem = {
  key: string;
  name: string;
  symbol?: string;
  image?: string;
  when?: TDateText;
  till?: TDateText;
  allocation?: { value: TNumeric; symbol: string };
  launchpads?: { name: string; image?: string }[];
  pools?: { coins: { image?: string }[] }[];
  funds?: { name?: string; image?: string }[];
  twitterData?: { twitterScore?: number };
  /** In US dollars, as text. */
  price?: string;
  avgReward?: number;
  athReward?: number;
};

export type TNodeSaleListItem = {
  key: string;
  name: string;
  symbol?: string;
  image?: string;
  when?: TDateText;
  till?: TDateText;
  totalRaise?: number;
  nodePriceFrom?: number;
  nodePriceTo?: number;
  launchpads?: { name: string; image?: string }[];
  funds?: { name?: string; image?: string }[];
  twitterData?: { twitterScore?: number };
};

/** An entry of the name lists that the launchpool and node-sale searches look through. */
export type TSaleName = { key: string; name?: string };

/** A choice of keys and whether an entry has to match one or all of them. */
export type TListFilter = { condition: EnumConditions; data: string[] };

export type TMinMaxRange = { min?: number; max?: number };

/** Days as texts (2026-01-31); an absent end is open. */
export type TDaySpan = { start?: string; end?: string };

export type TFundingRoundsFilters = {
  funds?: TListFilter;
  tiers?: TListFilter;
  leads?: TListFilter;
  stage?: string[];
  earlyStageOnly?: boolean;
  categories?: TListFilter;
  tags?: TListFilter;
  ecosystems?: TListFilter;
  jurisdiction?: string[];
  fundCategories?: string[];
  date?: TDaySpan;
  raise?: TMinMaxRange;
  totalRaise?: TMinMaxRange;
  valuation?: TMinMaxRange;
  twitterScore?: TMinMaxRange;
  tokenAvailability?: string;
  /** The coins that a search found. */
  coins?: string[];
};

export type TFundingRoundsBody = {
  limit: number;
  skip: number;
  sortingColumn?: FundingRoundsSortValue;
  sortingDirection?: TSortDirection;
  filters?: TFundingRoundsFilters;
};

export type TTokenSalesFilters = {
  tokenSaleTypes?: TListFilter;
  funds?: TListFilter;
  launchpads?: TListFilter;
  blockchains?: TListFilter;
  categories?: TListFilter;
  tags?: TListFilter;
  ecosystems?: TListFilter;
  tokenSaleStartDates?: TDaySpan;
  tokenSaleEndDates?: TDaySpan;
  totalRaise?: TMinMaxRange;
  raise?: TMinMaxRange;
  salePrice?: TMinMaxRange;
  initialCap?: TMinMaxRange;
  roi?: TMinMaxRange;
  athRoi?: TMinMaxRange;
  marketCap?: TMinMaxRange;
  volume24h?: TMinMaxRange;
  notListed?: boolean;
  twitterScore?: TMinMaxRange;
  /** The coins that a search found. */
  coins?: string[];
};

export type TTokenSalesBody = {
  limit: number;
  skip: number;
  sortingColumn?: ICOSortValue;
  sortingDirection?: TSortDirection;
  filters?: TTokenSalesFilters;
  listingDateFrom?: string;
  listingDateTo?: string;
};

/** `coins` are keys joined by commas. */
export type TLaunchpoolsQuery = { skip: number; limit: number; type: CrowdsaleStatus; coins?: string };

export type TNodeSalesBody = {
  skip: number;
  limit: number;
  type: CrowdsaleStatus;
  filter?: { coins: string[] };
};
