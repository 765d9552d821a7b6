export const MODAL_WATCHLIST_INTRO = {
  'title.to_create_watchlist': 'To create a watchlist, register or log in to your account',
  track_your_favorite_coins: 'Track your favorite coins',
  create_multiple_watchlists: 'Create multiple watchlists with interesting coins',
  'btn.create_account': 'Create an Account',
  'btn.sign_in': 'Sign In',
};
