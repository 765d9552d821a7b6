const categories = {
  'header.title': 'Categories',
  'table.header': { name: 'Name', 'price/$period': 'Price/{{period}}', 'm_cap/volume': 'M.Cap/Volume' },
  not_found_change_filters: 'Not found. Change filters.',
  period_change: 'Period Change',
  PERIODS: { '24H': '24H', '7D': '7D', '14D': '14D', '30D': '30D', '3M': '3M', '6M': '6M', '1Y': '1Y' },
};

export const COINS_CATEGORIES = {
  CATEGORIES: categories,
  TAGS: categories,
  FILTERS: {
    'header.title': 'Filters',
    'header.reset': 'Reset',
    market_cap: 'Market cap',
    fully_diluted_valuation: 'Fully diluted valuation',
    circulating_supply: 'Circulating supply',
    volume: 'Volume',
    rank: 'Rank',
    type: 'Type',
    coin_type: { all: 'All', token: 'Token', coin: 'Coin', etf: 'ETF', 'leveraged-token': 'Leveraged Token' },
    category: 'Category',
    tags_sub_category: 'Tags (Sub-Categories)',
    funds_and_investors: 'Funds and Investors',
    trading_on: 'Trading on',
    blockchain: 'Blockchain',
  },
};
