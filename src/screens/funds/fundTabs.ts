import { EnumFundDetailTabs } from '@/core/enums';
import type { TFundDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';

/** In the order of the tab bar. Every fund has the overview. */
const fundTabs = [
  {
    name: RouteNames.FUND_DETAIL__TAB_OVERVIEW,
    label: 'tabs.label.overview',
  },
  {
    name: RouteNames.FUND_DETAIL__TAB_PORTFOLIO,
    label: 'tabs.label.portfolio',
    tab: EnumFundDetailTabs.portfolio,
  },
  {
    name: RouteNames.FUND_DETAIL__TAB_FUNDING_ROUNDS,
    label: 'tabs.label.funding_rounds',
    tab: EnumFundDetailTabs.fundingRounds,
  },
  {
    name: RouteNames.FUND_DETAIL__TAB_TEAM,
    label: 'tabs.label.team',
    tab: EnumFundDetailTabs.team,
  },
] as const;

export type FundTabName = (typeof fundTabs)[number]['name'];

/** The tabs that the fund has; `FundDetail` knows their screens. */
export const tabsOf = ({ tabs = [] }: TFundDetail) =>
  fundTabs.filter((one) => !('tab' in one) || tabs.includes(one.tab));
