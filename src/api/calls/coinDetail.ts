import type {
  TCoinAllocationShare,
  TCoinDetail,
  TCoinDetailAnalytics,
  TCoinInvestorsList,
  TCoinLaunchpool,
  TCoinNodeSales,
  TCoinPriceStatistics,
  TCoinTickerFilters,
  TCoinTickersPage,
  TCoinTickersQuery,
  TCoinTwitterInfo,
  TCoinVestingReply,
  TCoinVolumeChart,
  TFundingRound,
  TTeamMember,
} from '@/core/records';

import { readRecord } from '../readReply';
import type { QueryParams } from '../Request';
import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

export const coinDetailCalls = {
  getCoinDetail(coinKey: string, locale?: string) {
    return build('getCoinDetail')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams({ locale })
      .fetchData<TCoinDetail>()
      .then(readRecord);
  },

  getCoinDetailAnalytics(coinKey: string) {
    return build('getCoinDetailAnalytics')
      .withUrlParam('coinKey', coinKey)
      .fetchBody<TCoinDetailAnalytics>()
      .then(readRecord);
  },

  getTokenSaleAllocationChart(coinKey: string) {
    return build('getTokenSaleAllocationChart')
      .withUrlParam('coinKey', coinKey)
      .fetchList<TCoinAllocationShare>();
  },

  getTeamByCoinKey(coinKey: string) {
    return build('getTeamByCoinKey').withUrlParam('coinKey', coinKey).fetchList<TTeamMember>();
  },

  get24VolumeChart(coinKey: string) {
    return build('get24VolumeChart')
      .withUrlParam('coinKey', coinKey)
      .fetchBody<TCoinVolumeChart>()
      .then(readRecord);
  },

  getPriceStatistics(coinKey: string) {
    return build('getPriceStatistics')
      .withUrlParam('coinKey', coinKey)
      .fetchBody<TCoinPriceStatistics>()
      .then(readRecord);
  },

  getVestingByCoinKey(coinKey: string) {
    return build('getVestingByCoinKey').withUrlParam('coinKey', coinKey).fetchBody<TCoinVestingReply>();
  },

  fetchFundingRoundsWithTieredInvestors({ key }: { key: string }) {
    return build('funding-rounds/with-tiered-investors/by-coin-key/{coinKey}')
      .withUrlParam('coinKey', key)
      .fetchList<TFundingRound>();
  },

  fetchLaunchpools({ key }: { key: string }) {
    return build('launchpools/{coinKey}').withUrlParam('coinKey', key).fetchList<TCoinLaunchpool>();
  },

  fetchInvestorsListByCoinKey(coinKey: string, query: QueryParams) {
    return build('coins/{coinKey}/investors-list')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams(query)
      .fetchBody<TCoinInvestorsList>()
      .then(readRecord);
  },

  fetchNodeSalesDataByCoin(query: { coinKey: string }) {
    return build('coins/{coinKey}/node-sales')
      .withUrlParam('coinKey', query.coinKey)
      .withQueryParams(query)
      .fetchBody<TCoinNodeSales>()
      .then(readRecord);
  },

  getCoinTwitterInfo({ key }: { key: string }) {
    return build('coins/{coinKey}/twitter-score').withUrlParam('coinKey', key).fetchBody<TCoinTwitterInfo>();
  },

  getTickersByCoin({ key, query }: { key: string; query: TCoinTickersQuery }) {
    return build('mobile/v1/tickers/by-coin/{key}')
      .withUrlParam('key', key)
      .withQueryParams(query)
      .fetchPage<TCoinTickersPage>();
  },

  getTickersByCoinFilters({ key, query }: { key: string; query: QueryParams }) {
    return build('mobile/v1/tickers/by-coin/{key}/filters')
      .withUrlParam('key', key)
      .withQueryParams(query)
      .fetchBody<TCoinTickerFilters>();
  },
};
