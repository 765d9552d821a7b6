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
    return build('getFundsList').withQueryParams(query).fetchBody<TPage<TFundListItem>>();
  },

  getFundsListAvailableFilters() {
    return build('getFundsListAvailableFilters').fetchBody<TFundsListAvailableFilters>();
  },

  getFundDetail(slug: string) {
    return build('getFundDetail').withUrlParam('slug', slug).fetchData<TFundDetail>();
  },

  async getInvestmentActivity() {
    return (await build('getFundsWidgetInvestmentActivity').fetchBody<TFundInvestmentActivity>()).activity;
  },

  getFundsWidgetTopInvestment() {
    return build('getFundsWidgetTopInvestment').fetchBody<TFundTopInvestor[]>();
  },

  getInvestmentFocus() {
    return build('getInvestmentFocus').fetchBody<TFundInvestmentFocusItem[]>();
  },

  getFundDetailAvgRoundRaise(slug: string) {
    return build('getFundDetailAvgRoundRaise').withUrlParam('slug', slug).fetchData<TFundAvgRoundRaise[]>();
  },

  getFundDetailMainCountries(slug: string) {
    return build('getFundDetailMainCountries').withUrlParam('slug', slug).fetchData<TFundCountry[]>();
  },

  getFundDetailFocusArea(slug: string) {
    return build('getFundDetailFocusArea').withUrlParam('slug', slug).fetchData<TFundFocusArea[]>();
  },

  getFundDetailPreferredStage(slug: string) {
    return build('getFundDetailPreferredStage').withUrlParam('slug', slug).fetchData<TFundPreferredStage[]>();
  },

  getFundDetailRecentFundingRounds(slug: string) {
    return build('getFundDetailRecentFundingRounds')
      .withUrlParam('slug', slug)
      .fetchData<TFundRecentFundingRound[]>();
  },

  getFundDetailTeam(slug: string) {
    return build('getFundDetailTeam').withUrlParam('slug', slug).fetchData<TTeamMember[]>();
  },

  getFundDetailInvestmentTrack(slug: string, queries: QueryParams[]) {
    const request = build('getFundDetailInvestmentTrack').withUrlParam('slug', slug);
    queries.forEach((query) => request.withQueryParams(query));
    return request.fetchData<TFundInvestmentTrackPoint[]>();
  },

  getCoinFundsTrendingByViews() {
    return build('getCoinFundsTrendingByViews').fetchData<TFundTrending[]>();
  },

  getFundNews(query: { fundsSlugs: string; lang?: string; limit?: number }) {
    return build('getNews').withQueryParams(query).fetchBody<TNewsPage>();
  },

  getFundDetailSocialActivity({ fundId }: { fundId: number }) {
    return build('getFundDetailSocialActivity')
      .withUrlParam('fundId', fundId)
      .fetchData<TFundSocialActivity>();
  },

  getFundsCoins(fundId: number) {
    return build('getFundsCoins').withUrlParam('fundId', fundId).fetchData<TCoinListItem[]>();
  },

  /** The summed market of a fund's or a launchpad's coins. */
  fetchHistoricalTradingData(query: { period: string; fundId?: number; idoPlatformId?: number }) {
    return build('fetchHistoricalTradingData').withQueryParams(query).fetchData<TMarketCapAndVolumePoint[]>();
  },

  getFundGainersLosersAnalytics(slug: string, period: EnumWidgetsPeriod) {
    return build('getFundGainersLosersAnalytics')
      .withUrlParam('slug', slug)
      .withQueryParams({ period })
      .fetchData<TGainersLosersData>();
  },
};
