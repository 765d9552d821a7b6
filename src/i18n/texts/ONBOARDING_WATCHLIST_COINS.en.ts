export const ONBOARDING_WATCHLIST_COINS = {
  back: 'Back',
  skip: 'Skip',
  title: 'Select coins to track',
  text: 'Add a few coins to your Watchlist. You can change this later.',
  'search.placeholder': 'Search',
  'ship.top100': 'Top 100',
  'ship.market_leaders': 'Market Leaders',
  'ship.memes': 'Memes',
  'btn.add_$count_coins': 'Add {{ count }} coins',
  empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
};
