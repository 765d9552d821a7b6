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
import type { QueryParams } from '../Request';
import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

/** The lists of coins and the reference lists beside them. */
export const coinsCalls = {
  getCoins(queries: QueryParams[] = []) {
    const request = build('getCoins');
    queries.forEach((query) => request.withQueryParams(query));
    return request.fetchData<TCoinListItem[]>();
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
      .fetchData<TCoinChartHistory>();
  },

  getTrendingByViews() {
    return build('getTrendingByViews').fetchData<TCoinListItem[]>();
  },

  getCoinKLines({
    coinKey,
    ...query
  }: {
    coinKey: string;
    limit?: number;
    startDate?: string;
    endDate?: string;
  }) {
    return build('getCoinKLines')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams(query)
      .fetchBody<TCoinCandle[]>();
  },

  getCoinTags() {
    return build('getCoinTags').fetchData<TCoinTag[]>();
  },

  getCoinTagsWithSummary() {
    return build('getCoinTagsWithSummary').fetchData<TCoinCategorySummary[]>();
  },

  getCoinsV2(query?: QueryParams) {
    return build('v0/coins/v2').withQueryParams(query).fetchData<TCoinListItem[]>();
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
    return build('v0/coins/filters2').withQueryParams(query).fetchData<{ key: string }[]>();
  },

  getExchanges() {
    return build('getExchanges').fetchBody<TExchange[]>();
  },

  getFunds() {
    return build('getFunds').fetchData<TFundRef[]>();
  },

  getCoinCategories() {
    return build('getCoinCategories').fetchData<TCoinCategory[]>();
  },

  getCoinCategoriesWithSummary() {
    return build('getCoinCategoriesWithSummary').fetchData<TCoinCategorySummary[]>();
  },

  getCoinTokens() {
    return build('getCoinTokens').fetchData<TTokenPlatform[]>();
  },

  getCoinsFiat() {
    return build('getCoinsFiat').fetchData<TFiatCoin[]>();
  },

  getCompactCoinsList() {
    return build('coins/compact-list').fetchBody<TCompactCoin[]>();
  },

  fetchCoinsList(query: TCoinsListQuery) {
    return build('mobile/v1/coins').withQueryParams(query).fetchBody<TCoinsListPage>();
  },

  fetchCoin({ key, params }: { key: string; params?: QueryParams }) {
    return build('coins/key').withUrlParam('key', key).withQueryParams(params).fetchData<TCoinDetail>();
  },

  fetchCoinsCrowdSales() {
    return build('coins/crowdsales').fetchData<TCoinsCrowdsales>();
  },

  /** Only whether something came back is of use. */
  getCoinsCrowdSaleValues() {
    return build('coins/crowdsales/values').fetchBody<unknown>();
  },

  getEcosystemNameList() {
    return build('ecosystems/names-list').fetchBody<TEcosystem[]>();
  },

  getCoinPriceHistory(coinKey: string, timestamp: number) {
    return build('getCoinPriceHistory')
      .withUrlParam('coinKey', coinKey)
      .withQueryParams({ timestamp })
      .fetchData<{ price?: number }>();
  },
};
