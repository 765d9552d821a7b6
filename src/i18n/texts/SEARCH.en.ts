export const SEARCH = {
  MAIN: {
    'search.placeholder': 'Search',
    'search.btn.close': 'Close',
    recent_searches: 'Recent Searches',
    'btn.clear': 'Clear',
    trending_coins_and_tokens: 'Trending Coins and Tokens',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    SEARCH_TYPE: {
      derivative: 'Derivatives',
      coin: 'Cryptoassets',
      ico: 'IDO/IEO/ICO',
      exchange: 'Exchanges',
      'ido-platform': 'Launchpads',
      funding: 'Funding Rounds',
      categories: 'Categories',
      tags: 'Tags',
      funds: 'Funds',
      trending: 'Trending',
    },
  },
};
