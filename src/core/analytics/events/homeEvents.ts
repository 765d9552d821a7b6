import { defineEvents, first, second } from '../eventTemplate';

const functional = (app_element: string) => ({ event: 'Functional', params: { app_element } });

const onMainScreen = (event: string, entity_label: string | typeof first) => ({
  event,
  params: { app_element: 'main_screen', entity_label },
});

const featured = (section: string) => onMainScreen('Clicked_Featured', section);

const story = (event: string) => ({
  event,
  params: { app_element: 'stories', entity_label: first, app_type: second },
});

export const homeEvents = defineEvents({
  HOME_SCREEN_TOP_GAINERS_CLICK: functional('Main Button: Gainers'),
  HOME_SCREEN_TOP_LOSERS_CLICK: functional('Main Button: Losers'),
  HOME_SCREEN_NEW_ATH_CLICK: functional('Main Button: NEW ATH'),
  HOME_SCREEN_NEW_ATL_CLICK: functional('Main Button: NEW ATL'),
  HOME_SCREEN_TOP_COINS_SEE_ALL_CLICK: functional('Main See all: TOP Coins'),
  HOME_SCREEN_TOP_GAINERS_SEE_ALL_CLICK: functional('Main See all: Gainers'),
  HOME_SCREEN_TOP_LOSERS_SEE_ALL_CLICK: functional('Main See all: Losers'),
  HOME_SCREEN_NEW_ATH_SEE_ALL_CLICK: functional('Main See all: NEW ATH'),
  HOME_SCREEN_NEW_ATL_SEE_ALL_CLICK: functional('Main See all: NEW ATL'),

  HOME_FEATURED_IDO: featured('IDO'),
  HOME_FEATURED_FUNDING_ROUNDS: featured('funding_rounds'),
  HOME_FEATURED_TOKEN_UNLOCK: featured('vesting'),
  HOME_FEATURED_LAUNCHPADS: featured('launchpads'),
  HOME_FEATURED_FUNDS_LIST: featured('funds'),
  HOME_FEATURED_DROP_HUNTING: featured('drop_hunting'),
  HOME_FEATURED_EARN: featured('earn'),
  HOME_FEATURED_ALERTS: featured('alerts'),
  HOME_FEATURED_NEWS: featured('news'),

  HOME_CONTENT_CENTER_SWITCH_NEWS: onMainScreen('Clicked_button', 'News'),
  HOME_CONTENT_CENTER_SWITCH_INSIGHTS: onMainScreen('Clicked_button', 'Insights'),
  HOME_CONTENT_CENTER_SEE_ALL: onMainScreen('Click_see_all', first),

  STORIES_OPEN: story('Clicked_stories'),
  STORIES_VIEW_SLIDE: story('Show_slide'),
  STORIES_CLOSE: story('Close_slide'),
});
