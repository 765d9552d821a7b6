import { defineEvents, first } from '../eventTemplate';

const ofList = (event: string) => ({ event, params: { app_element: 'watchlist' } });
const ofCoin = (event: string) => ({ event, params: { app_element: 'watchlist', entity_label: first } });

export const watchlistEvents = defineEvents({
  WATCHLIST_TOGGLE_COIN_FROM_COIN_DETAIL_SCREEN_CLICK: ofCoin('Click_to_watchlist_pv'),
  WATCHLIST_ADD_COIN_FROM_COIN_DETAIL_SCREEN_SUCCESS: ofCoin('Add_to_watchlist_pv'),
  WATCHLIST_REMOVE_COIN_FROM_COIN_DETAIL_SCREEN_SUCCESS: ofCoin('Dell_from_watchlist_pv'),
  WATCHLIST_ADD_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_SUCCESS: ofCoin('Select_to_watchlist'),
  WATCHLIST_REMOVE_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_SUCCESS: ofCoin('DellSelect_from_watchlist'),
  WATCHLIST_REMOVE_COINS_BY_SWIPE_FROM_WATCHLIST_COINS: ofCoin('Dell_from_watchlist'),

  WATCHLIST_ADD_COINS_FROM_WATCHLIST_SELECT_COINS_SCREEN_CLICK: ofList('Click_to_watchlist'),
  WATCHLIST_CREATE_FIRST_SUCCESS: ofList('Created_first_watchlist'),
  WATCHLIST_CREATE_SUCCESS: ofList('Created_watchlist'),
  WATCHLIST_DELETE_SUCCESS: ofList('Remove_watchlist'),
});
