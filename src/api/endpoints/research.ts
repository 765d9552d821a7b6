import { get, post } from './endpoint';

/** The research lists and their detail pages. The reads by POST carry their question in the body. */
export const researchEndpoints = {
  // Launchpads
  'ido-platforms/list': get('v0/ido-platforms/list'),
  'ido-platforms/filters': get('v0/ido-platforms/filters'),
  'ido-platforms/widgets/tokensales': get('v0/ido-platforms/widgets/tokensales'),
  'ido-platforms/widgets/trending': get('v0/ido-platforms/widgets/trending'),
  'ido-platforms/widgets/tags': get('v0/ido-platforms/widgets/tags'),
  'ido-platforms/by-key/': get('v0/ido-platforms/by-key/{key}'),
  'v0/ido-platforms/{key}/charts/projects-funding': get('v0/ido-platforms/{key}/charts/projects-funding'),

  // Funds
  getFundsList: get('mobile/v1/funds/table'),
  getFundsListAvailableFilters: get('v0/funds/table/filters'),
  getFundDetail: get('mobile/v1/coin-funds/by-slug/{slug}'),
  getFundsWidgetInvestmentActivity: get('v0/funds/widgets/investment-activity'),
  getFundsWidgetTopInvestment: get('v0/funds/widgets/top-investors'),
  getInvestmentFocus: get('v0/funds/widgets/investment-focus'),
  getFundDetailAvgRoundRaise: get('v0/coin-funds/avg-round-raise/{slug}'),
  getFundDetailMainCountries: get('v0/coin-funds/main-funding-countries/{slug}'),
  getFundDetailFocusArea: get('v0/coin-funds/focus-area/{slug}'),
  getFundDetailPreferredStage: get('v0/coin-funds/preferred-stage/{slug}'),
  getFundDetailRecentFundingRounds: get('mobile/v1/coin-funds/recent-funding-rounds/{slug}'),
  getFundDetailTeam: get('v0/team/by-fund-key/{slug}'),
  getFundDetailInvestmentTrack: get('v0/fund-chart/{slug}/investments-count-by-month'),
  getCoinFundsTrendingByViews: get('v0/coin-funds/trending/by-views'),
  getFundDetailSocialActivity: get('v0/coin-funds/{fundId}/social-activity'),
  getFundsCoins: get(
    'v0/coins?fundIds={fundId}&withFundingRoundsData=true&lifeCycle=crowdsale,inactive,funding,scheduled,traded',
  ),
  fetchHistoricalTradingData: get('v0/analytics/coins-group-market-cap-and-volume'),
  getFundGainersLosersAnalytics: get('v0/coin-funds/top-gainers-losers/{slug}'),

  // Funding rounds
  getFundingRoundsAvailableFilters: get('v0/funding-rounds-v2/filters'),
  getFundingRounds: post('mobile/v1/funding-rounds'),
  searchFundingRounds: get('v0/funding-rounds-v2/find'),

  // Token sales
  searchTokenSale: get('v0/round/{status}/find'),
  getTokenSaleAvailableFilters: get('v0/round/{status}/filters'),
  getTokenSaleList: post('v0/round/{status}'),

  // Token unlocks
  getConsolidatedVesting: post('mobile/v1/consolidated-vesting'),
  getConsolidatedVestingFind: post('mobile/v1/consolidated-vesting/find'),
  getConsolidatedVestingFilters: get('mobile/v1/consolidated-vesting/filters'),

  // Launchpools and node sales
  'mobile/v1/launchpool/table': get('mobile/v1/launchpool/table'),
  'v0/launchpools/names': get('v0/launchpools/names'),
  'mobile/v1/node-sale/table': post('mobile/v1/node-sale/table'),
  'v0/node-sale/names': get('v0/node-sale/names'),

  // Drop hunting
  'drop-hunting/activities/table': get('v0/drop-hunting/activities/table'),
  'drop-hunting/activities/table/filters': get('v0/drop-hunting/activities/table/filters'),
  'drop-hunting/activity': get('v0/drop-hunting/activities/{slug}'),
  'drop-hunting/activities/votes': get('v0/drop-hunting/activities/votes'),
  'drop-hunting/activities/{key}/votes': post('v0/drop-hunting/activities/{key}/votes'),
  'drop-hunting/widgets/current-activity-overview': get('v0/drop-hunting/widgets/current-activity-overview'),
  'drop-hunting/widgets/next-rewards': get('v0/drop-hunting/widgets/next-rewards'),
  'drop-hunting/widgets/hot-events': get('v0/drop-hunting/widgets/hot-events'),
};
