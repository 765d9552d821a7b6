/*
 * Reads the fund table, the widgets around it and the parts of a fund's detail page. Most detail
 * calls find the fund by its slug, but the social activity and the coins need its numeric id, so a
 * caller that holds only a slug must get the id elsewhere first. The calls are independent and
 * keep no state between them. None sends a user token.
 */
import type { EnumWidgetsPeriod } from '@/core/enums';
import type {
  TCoinListItem,
  TFundAvgRoundRaise,
  TFundCountry,
  TFundDetail,
  TFundFocusArea,
  TFundInvestmentActivity,
  TFundInvestmentFocusItem,
  TFundInvestmentTrackPoint,
  TFundListItem,
  TFundPreferredStage,
  TFundRecentFundingRound,
  TFundsListAvailableFilters,
  TFundSocialActivity,
  TFundTopInvestor,
  TFundTrending,
  TGainersLosersData,
  TMarketCapAndVolumePoint,
  TNewsPage,
  TPage,
  TTeamMember,
} from '@/core/records';

import type { QueryParams } from '../Request';
import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

export const fundsCalls = {
  getFundsList(query: QueryParams) {
    return build('getFundsList').withQueryParams(query).fetchPage<TPage<TFundListItem>>();
  },

  getFundsListAvailableFilters() {
    return build('getFundsListAvailableFilters').fetchBody<TFundsListAvailableFilters>();
  },

  getFundDetail(slug: string) {
    return build('getFundDetail').withUrlParam('slug', slug).fetchData<TFundDetail>();
  },

  // The list is wrapped in an object under `activity`; callers get the inner value alone.
  async getInvestmentActivity() {
    return (await build('getFundsWidgetInvestmentActivity').fetchBody<TFundInvestmentActivity>()).activity;
  },

  getFundsWidgetTopInvestment() {
    return build('getFundsWidgetTopInvestment').fetchList<TFundTopInvestor>();
  },

  getInvestmentFocus() {
    return build('getInvestmentFocus').fetchList<TFundInvestmentFocusItem>();
  },

  getFundDetailAvgRoundRaise(slug: string) {
    return build('getFundDetailAvgRoundRaise').withUrlParam('slug', slug).fetchList<TFundAvgRoundRaise>();
  },

  getFundDetailMainCountries(slug: string) {
    return build('getFundDetailMainCountries').withUrlParam('slug', slug).fetchList<TFundCountry>();
  },

  getFundDetailFocusArea(slug: string) {
    return build('getFundDetailFocusArea').withUrlParam('slug', slug).fetchList<TFundFocusArea>();
  },

  getFundDetailPreferredStage(slug: string) {
    return build('getFundDetailPreferredStage').withUrlParam('slug', slug).fetchList<TFundPreferredStage>();
  },

  getFundDetailRecentFundingRounds(slug: string) {
    return build('getFundDetailRecentFundingRounds')
      .withUrlParam('slug', slug)
      .fetchList<TFundRecentFundingRound>();
  },

  // The slug fills the last part of `v0/team/by-fund-key/{slug}`, so this path takes the same
  // value as the other slug calls.
  getFundDetailTeam(slug: string) {
    return build('getFundDetailTeam').withUrlParam('slug', slug).fetchList<TTeamMember>();
  },

  // One request takes several sets of query parameters. The loop drops what `withQueryParams`
  // returns, so it relies on the builder keeping each set in itself; a builder that returned a
  // changed copy would lose them all. With an empty array the request goes out with the slug
  // alone.
  getFundDetailInvestmentTrack(slug: string, queries: QueryParams[]) {
    const request = build('getFundDetailInvestmentTrack').withUrlParam('slug', slug);
    queries.forEach((query) => request.withQueryParams(query));
    return request.fetchList<TFundInvestmentTrackPoint>();
  },

  getCoinFundsTrendingByViews() {
    return build('getCoinFundsTrendingByViews').fetchList<TFundTrending>();
  },

  // Uses the same endpoint as the general news call and narrows it with `fundsSlugs`, so a change
  // to `getNews` in the endpoint map affects both.
  getFundNews(query: { fundsSlugs: string; lang?: string; limit?: number }) {
    return build('getNews').withQueryParams(query).fetchPage<TNewsPage>();
  },

  getFundDetailSocialActivity({ fundId }: { fundId: number }) {
    return build('getFundDetailSocialActivity')
      .withUrlParam('fundId', fundId)
      .fetchData<TFundSocialActivity>();
  },

  // Here the URL parameter lands inside a query string: an id of 42 turns `fundIds={fundId}` into
  // `fundIds=42`. The other filters are fixed in the endpoint's URL.
  getFundsCoins(fundId: number) {
    return build('getFundsCoins').withUrlParam('fundId', fundId).fetchList<TCoinListItem>();
  },

  /** The summed market of a fund's or a launchpad's coins. */
  fetchHistoricalTradingData(query: { period: string; fundId?: number; idoPlatformId?: number }) {
    return build('fetchHistoricalTradingData').withQueryParams(query).fetchList<TMarketCapAndVolumePoint>();
  },

  getFundGainersLosersAnalytics(slug: string, period: EnumWidgetsPeriod) {
    return build('getFundGainersLosersAnalytics')
      .withUrlParam('slug', slug)
      .withQueryParams({ period })
      .fetchData<TGainersLosersData>();
  },
};
