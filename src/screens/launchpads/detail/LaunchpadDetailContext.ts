import { createContext, useContext } from 'react';

import { LaunchpadDetailListSortValue, LaunchpadDetailTabType, TSortDirection } from '@/core/enums';
import type { TLaunchpad, TProjectsFundingPoint } from '@/core/records';
import type { Loaded } from '@/hooks/loaded';

import type { LaunchpadSales } from './launchpadSales';

type ByTab<Value> = Record<LaunchpadDetailTabType, Value>;

export type TLaunchpadDetailListSort = { value: LaunchpadDetailListSortValue; direction: TSortDirection };

/** Only what the user has set; the members are those of the question for the coins. */
export type TLaunchpadDetailListFilter = {
  marketCapFrom?: number;
  marketCapTo?: number;
  volume24hFrom?: number;
  volume24hTo?: number;
  andFundIds?: string[];
  categoryIds?: string[];
  andTagIds?: string[];
  andTokenPlatformIds?: string[];
};

const latestFirst: TLaunchpadDetailListSort = {
  value: LaunchpadDetailListSortValue.date,
  direction: TSortDirection.DESC,
};

export const DEFAULT_LAUNCHPAD_DETAIL_LIST_SORT: ByTab<TLaunchpadDetailListSort> = {
  past: latestFirst,
  active: latestFirst,
  upcoming: latestFirst,
};
export const DEFAULT_LAUNCHPAD_DETAIL_LIST_FILTER: ByTab<TLaunchpadDetailListFilter> = {
  past: {},
  active: {},
  upcoming: {},
};

/** One launchpad with what its screens share. */
type LaunchpadState = {
  platformData: Loaded<TLaunchpad>;
  crowdSaleData: Loaded<LaunchpadSales>;
  projectsFundingTracker: Loaded<TProjectsFundingPoint[]>;
  sort: ByTab<TLaunchpadDetailListSort>;
  onSetSort: (tab: LaunchpadDetailTabType, sort: TLaunchpadDetailListSort) => void;
  filters: ByTab<TLaunchpadDetailListFilter>;
  onSetFilters: (tab: LaunchpadDetailTabType, filter: TLaunchpadDetailListFilter) => void;
  /** The tabs where something is new. */
  badges: readonly LaunchpadDetailTabType[];
  onSeen: (tabs: readonly LaunchpadDetailTabType[]) => void;
};

export const LaunchpadDetailContext = createContext<LaunchpadState | undefined>(undefined);

export function useLaunchpadDetail(): LaunchpadState {
  const launchpad = useContext(LaunchpadDetailContext);
  if (!launchpad) throw new Error('This part of a launchpad stands outside of its page');
  return launchpad;
}
