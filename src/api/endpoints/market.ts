import { get, post } from './endpoint';

/** The public market data. */
export const marketEndpoints = {
  // Coin lists and reference data
  getCoins: get('v0/coins'),
  getCoinsHistoricalPrices: get('v0/charts/prices-by-coin'),
  getCoinsChartHistoryMobile: get('v0/coins/{coinKey}/chart/history/mobile'),
  getTrendingByViews: get('v0/coins/trending/by-clicks?period=7D&limit=10'),
  getCoinKLines: get('v0/klines/{coinKey}'),
  getCoinTags: get('v0/coin-tags'),
  getCoinTagsWithSummary: get('v0/coin-tags?withSummary=true'),
  'v0/coins/v2': get('v0/coins'),
  'coin-tags/by-slug': get('v0/coin-tags/by-slug/{slug}'),
  'coin-categories/by-slug': get('v0/coin-categories/by-slug/{slug}'),
  'v0/coins/filters2': get('v0/coins/filters2'),
  getExchanges: get('v0/exchanges'),
  getFunds: get('v0/coin-funds?withSummary=true'),
  getCoinCategories: get('v0/coin-categories'),
  getCoinCategoriesWithSummary: get('v0/coin-categories?withSummary=true'),
  getCoinTokens: get('v0/tokens/token-platforms'),
  getCoinsFiat: get('v0/coins?type=fiat'),
  'coins/compact-list': get('v0/coins/compact-list'),
  'mobile/v1/coins': get('mobile/v1/coins'),
  'coins/key': get('v0/coins/{key}'),
  'coins/crowdsales': get('v0/coins/crowdsales'),
  'coins/crowdsales/values': get('v0/coins/crowdsales/values'),
  'ecosystems/names-list': get('v0/ecosystems/names-list'),
  getCoinPriceHistory: get('v0/coins/{coinKey}/price/history'),

  // One coin
  getCoinDetail: get('v0/coins/{coinKey}'),
  getCoinDetailAnalytics: get('v0/mobile-app/coins/{coinKey}/details'),
  getTokenSaleAllocationChart: get('v0/coins/{coinKey}/allocation-chart'),
  getTeamByCoinKey: get('v0/team/by-coin-key/{coinKey}'),
  get24VolumeChart: get('v0/coins/{coinKey}/24h-volume-chart'),
  getPriceStatistics: get('v0/coins/{coinKey}/price-stats'),
  getVestingByCoinKey: get('mobile/v1/coins/vesting/{coinKey}'),
  'funding-rounds/with-tiered-investors/by-coin-key/{coinKey}': get(
    'mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/{coinKey}',
  ),
  'launchpools/{coinKey}': get('v0/launchpools/{coinKey}'),
  'coins/{coinKey}/investors-list': get('mobile/v1/coins/{coinKey}/investors-list'),
  'coins/{coinKey}/node-sales': get('v0/coins/{coinKey}/node-sales'),
  'coins/{coinKey}/twitter-score': get('v0/coins/{coinKey}/twitter-score'),
  'mobile/v1/tickers/by-coin/{key}': get('mobile/v1/tickers/by-coin/{key}'),
  'mobile/v1/tickers/by-coin/{key}/filters': get('mobile/v1/tickers/by-coin/{key}/filters'),

  // App, home, search and the issue report
  checkAppVersions: get('v0/global/mobile-version/'),
  getAdBanners: get('v0/banners'),
  getHomeScreenData: get('v0/mobile-app/home'),
  getStories: get('v0/mobile-app-stories'),
  'mobile/v1/widgets': get('mobile/v1/widgets'),
  getGlobalSearch: get('mobile/v1/search'),
  sendIssueReport: post('v0/feedback/issues'),

  // News and articles
  getNews: get('v0/news'),
  getNewsTopCategories: get('v0/news/top-tags'),
  getNewsResources: get('v0/news-sources'),
  getNewsDetail: get('v0/news/{urlId}'),
  getArticles: get('v0/articles'),
  getArticlesFeatured: get('v0/articles/featured'),
  getArticleDetail: get('v0/articles/{slug}'),
};
