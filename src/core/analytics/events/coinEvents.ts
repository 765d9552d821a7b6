import { defineEvents, first, withFirst } from '../eventTemplate';

const coins = { app_element: 'coins' };

const detailTab = (app_element: string) => ({
  event: 'Functional',
  params: { app_element, entity_label: first },
});

const overview = (event: string, entity_label: string | typeof first) => ({
  event,
  params: { app_element: 'coins_Overview', entity_label },
});

const clickedBanner = (event: string, entity_label: string) => ({
  event,
  params: { app_element: 'coins_Overview', entity_label, app_type: first },
});

const markets = (event: string) => ({ event, params: { app_element: 'markets', entity_label: first } });

export const coinEvents = defineEvents({
  TAB_COINS_FILTER_CURRENCY_TOGGLE: { event: 'Click_USD', params: coins },
  TAB_COINS_FILTER_PERIOD_OPEN: { event: 'Click_Period', params: coins },
  TAB_COINS_FILTER_PERIOD_SELECT: { event: withFirst('Select_Period_'), params: coins },
  TAB_COINS_FILTER_SORT_OPEN: { event: 'Click_Sort', params: coins },
  TAB_COINS_FILTER_SORT_SELECT: { event: 'Select_Sort', params: { ...coins, app_type: first } },

  COIN_DETAIL_SCREEN_TAB_OVERVIEW_CLICK: detailTab('Tab Coins: Overview'),
  COIN_DETAIL_SCREEN_TAB_TOKEN_SALE_CLICK: detailTab('Tab Coins: Token Sale'),
  COIN_DETAIL_SCREEN_TAB_MARKETS_CLICK: detailTab('Tab Coins: Markets'),
  COIN_DETAIL_FULL_CHART_CLICK: overview('Click_chart_tv', first),
  COIN_DETAIL_OVERVIEW_MARKET_DATA_SEE_ALL_CLICK: overview('Click_SeeAll', first),
  // The misspelt banner labels stay: the reports already count under them.
  COIN_DETAIL_OVERVIEW_AD_HEADER_SHOW: overview('Show_banner', 'Heder_baner'),
  COIN_DETAIL_OVERVIEW_AD_HEADER_CLICK: clickedBanner('Clicked_banner', 'Heder_baner'),
  COIN_DETAIL_OVERVIEW_AD_BUTTON_SHOW: overview('Show_button', 'Button_baner'),
  COIN_DETAIL_OVERVIEW_AD_BUTTON_CLICK: clickedBanner('Clicked_button', 'Button_baner'),
  COIN_DETAIL_MARKET_FILTER_OPEN_CLICK: markets('Click_Filter'),
  COIN_DETAIL_MARKET_FILTER_DEX_CLICK: markets('Click_Dex'),
  COIN_DETAIL_MARKET_FILTER_CEX_CLICK: markets('Click_Cex'),
  COIN_DETAIL_MARKET_FILTER_FUTURES_CLICK: markets('Click_Futures'),
});
