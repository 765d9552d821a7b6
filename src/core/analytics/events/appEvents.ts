import { defineEvents, first, fourth, second, third } from '../eventTemplate';

const clickedTab = (app_element: string) => ({ event: 'Clicked_main_menu', params: { app_element } });

export const appEvents = defineEvents({
  USER_REQUESTED_IN_APP_REVIEW: { event: 'rated_application' },
  APP_OPEN_LINK: {
    event: 'app_open_link',
    params: { event_label: first, event_category: second, type: third, app_element: fourth },
  },
  APP_SHARE: { event: 'app_share', params: { entity_label: first, app_element: second } },
  OX_APP_FETCH_ERROR: {
    event: 'OX_APP_FETCH_ERROR',
    params: { app_element: first, app_type: second, entity_label: third },
  },
  OPEN_BY_PUSH: { event: 'OPEN_BY_PUSH', params: { entity_label: first } },

  TAB_MAIN_MENU: {
    event: 'Clicked_main_menu',
    params: { app_element: 'navigation_menu', entity_label: 'central' },
  },
  TAB_SUB_MENU: { event: 'Clicked_submenu', params: { app_element: 'navigation_menu', entity_label: first } },
  TAB_CLICK_HOME: clickedTab('Navigation Menu: Home'),
  TAB_CLICK_COINS: clickedTab('Navigation Menu: Coins'),
  TAB_CLICK_WATCHLIST: clickedTab('Navigation Menu: Watchlist'),
  TAB_CLICK_PORTFOLIO: clickedTab('Navigation Menu: Portfolio'),
});
