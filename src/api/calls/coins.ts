import type {
  TCoinCandle,
  TCoinCategory,
  TCoinCategorySummary,
  TCoinChartHistory,
  TCoinDetail,
  TCoinListItem,
  TCoinsCrowdsales,
  TCoinsHistoricalPrices,
  TCoinsListPage,
  TCoinsListQuery,
  TCoinTag,
  TCompactCoin,
  TEcosystem,
  TExchange,
  TFiatCoin,
  TFundRef,
  TTokenPlatform,
} from '@/core/records';

import { readRecord } from '../readReply';
import type { QueryParams } from '../Request';
import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

/** The lists of coins and the reference lists beside them. */
export const coinsCalls = {
  getCoins(queries: QueryParams[] = []) {
    const request = build('getCoins');
    queries.forEach((query) => request.withQueryParams(query));
    return request.fetchList<TCoinListItem>();
  },

  getCoinsHistoricalPrice(keys: string[], days: number) {
    return build('getCoinsHistoricalPrices')
      .withQueryParams({ keys, days })
      .fetchData<TCoinsHistoricalPrices>();
  },

  getCoinsChartHistoryMobile({ coinKey, ...span }: { coinKey: string; fromTs?: number; toTs?: number }) {
    return build('getCoinsChartHistoryMobile')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams(span)
      .fetchData<TCoinChartHistory>()
      .then(readRecord);
  },

  getTrendingByViews() {
    return build('getTrendingByViews').fetchList<TCoinListItem>();
  },

  async getCoinKLines({
    coinKey,
    ...query
  }: {
    coinKey: string;
    limit?: number;
    startDate?: string;
    endDate?: string;
  }) {
    const candles = await build('getCoinKLines')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams(query)
      .fetchList<TCoinCandle>();
    // One that lacks a price can't be drawn; Android would end the app.
    return candles.filter(({ open, high, low, close }) => [open, high, low, close].every(Number.isFinite));
  },

  getCoinTags() {
    return build('getCoinTags').fetchList<TCoinTag>();
  },

  getCoinTagsWithSummary() {
    return build('getCoinTagsWithSummary').fetchList<TCoinCategorySummary>();
  },

  getCoinsV2(query?: QueryParams) {
    return build('v0/coins/v2').withQueryParams(query).fetchList<TCoinListItem>();
  },

  getCoinTagBySlug(slug: string) {
    return build('coin-tags/by-slug').withUrlParam('slug', slug).fetchData<{ id: number; name: string }>();
  },

  getCoinCategoryBySlug(slug: string) {
    return build('coin-categories/by-slug')
      .withUrlParam('slug', slug)
      .fetchData<{ id: number; name: string }>();
  },

  getFilteredCoins(query?: QueryParams) {
    return build('v0/coins/filters2').withQueryParams(query).fetchList<{ key: string }>();
  },

  getExchanges() {
    return build('getExchanges').fetchList<TExchange>();
  },

  getFunds() {
    return build('getFunds').fetchList<TFundRef>();
  },

  getCoinCategories() {
    return build('getCoinCategories').fetchList<TCoinCategory>();
  },

  getCoinCategoriesWithSummary() {
    return build('getCoinCategoriesWithSummary').fetchList<TCoinCategorySummary>();
  },

  getCoinTokens() {
    return build('getCoinTokens').fetchList<TTokenPlatform>();
  },

  getCoinsFiat() {
    return build('getCoinsFiat').fetchList<TFiatCoin>();
  },

  getCompactCoinsList() {
    return build('coins/compact-list').fetchList<TCompactCoin>();
  },

  fetchCoinsList(query: TCoinsListQuery) {
    return build('mobile/v1/coins').withQueryParams(query).fetchPage<TCoinsListPage>();
  },

  fetchCoin({ key, params }: { key: string; params?: QueryParams }) {
    return build('coins/key').withUrlParam('key', key).withQueryParams(params).fetchData<TCoinDetail>();
  },

  async fetchCoinsCrowdSales() {
    return readRecord(await build('coins/crowdsales').fetchData<TCoinsCrowdsales>());
  },

  /** Only whether something came back is of use. */
  getCoinsCrowdSaleValues() {
    return build('coins/crowdsales/values').fetchBody<unknown>();
  },

  getEcosystemNameList() {
    return build('ecosystems/names-list').fetchList<TEcosystem>();
  },

  getCoinPriceHistory(coinKey: string, timestamp: number) {
    return build('getCoinPriceHistory')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams({ timestamp })
      .fetchData<{ price?: number }>();
  },
};
