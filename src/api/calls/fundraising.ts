/*
 * Reads lists, names and filter options for four kinds of fundraising, none of them with a user
 * token. The token sale calls put the status in the path, while the name lists of launchpools and
 * node sales send it as the query parameter `type`. A list's question goes into the body where its
 * endpoint is a POST and into the query string where it is a GET, so a change of method in the
 * endpoint map must be matched here.
 */
import type { CrowdsaleStatus } from '@/core/enums';
import type {
  TFoundCoin,
  TFundingRoundFilterOptions,
  TFundingRoundListItem,
  TFundingRoundsBody,
  TLaunchpoolListItem,
  TLaunchpoolsQuery,
  TNodeSaleListItem,
  TNodeSalesBody,
  TPage,
  TSaleName,
  TTokenSaleFilterOptions,
  TTokenSaleListItem,
  TTokenSalesBody,
} from '@/core/records';

import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

/** Funding rounds, token sales, launchpools and node sales. */
export const fundraisingCalls = {
  getFundingRoundsAvailableFilters() {
    return build('getFundingRoundsAvailableFilters').fetchBody<TFundingRoundFilterOptions>();
  },

  getFundingRounds(body: TFundingRoundsBody) {
    return build('getFundingRounds').withBody(body).fetchPage<TPage<TFundingRoundListItem>>();
  },

  searchFundingRounds(search: string, fundKey?: string) {
    return build('searchFundingRounds').withQueryParams({ search, fundKey }).fetchList<TFoundCoin>();
  },

  // The status fills `{status}` in `v0/round/{status}/find`. Filters and list share that root, so
  // give all three the same status when they serve one view.
  searchTokenSale(status: CrowdsaleStatus, search: string) {
    return build('searchTokenSale')
      .withUrlParam('status', status)
      .withQueryParams({ search })
      .fetchList<TFoundCoin>();
  },

  getTokenSaleAvailableFilters(status: CrowdsaleStatus) {
    return build('getTokenSaleAvailableFilters')
      .withUrlParam('status', status)
      .fetchBody<TTokenSaleFilterOptions>();
  },

  getTokenSaleList(status: CrowdsaleStatus, body: TTokenSalesBody) {
    return build('getTokenSaleList')
      .withUrlParam('status', status)
      .withBody(body)
      .fetchPage<TPage<TTokenSaleListItem>>();
  },

  getLaunchpoolList({ query }: { query: TLaunchpoolsQuery }) {
    return build('mobile/v1/launchpool/table').withQueryParams(query).fetchPage<TPage<TLaunchpoolListItem>>();
  },

  getLaunchpoolListNames({ query }: { query: { type: CrowdsaleStatus } }) {
    return build('v0/launchpools/names').withQueryParams(query).fetchList<TSaleName>();
  },

  // The argument is called `query` as in the launchpool call, but it is sent as the body because
  // this endpoint is a POST.
  getNodeSaleList({ query }: { query: TNodeSalesBody }) {
    return build('mobile/v1/node-sale/table').withBody(query).fetchPage<TPage<TNodeSaleListItem>>();
  },

  getNodeSaleListNames({ query }: { query: { type: CrowdsaleStatus } }) {
    return build('v0/node-sale/names').withQueryParams(query).fetchList<TSaleName>();
  },
};
