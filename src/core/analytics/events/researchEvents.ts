import { type AnalyticsArguments, defineEvents, first, second, withFirst } from '../eventTemplate';

const tokenSales = { app_element: 'IDO' };
const funding = { app_element: 'funding' };

/** A coin key can be longer than an event name may be. */
const clickedCoin = (args: AnalyticsArguments) => withFirst('Click_')(args).slice(0, 24);

export const researchEvents = defineEvents({
  IDO_CLICK_OPEN_COIN: { event: clickedCoin, params: tokenSales },
  IDO_LIST_FILTER_OPEN: { event: 'Click_filter', params: { ...tokenSales, entity_label: first } },
  IDO_LIST_FILTER_RESET_ALL: { event: 'Reset_all_filter', params: tokenSales },

  FUNDING_ROUNDS_CLICK_OPEN_COIN: { event: clickedCoin, params: funding },
  FUNDING_ROUNDS_LIST_FILTER_OPEN: { event: 'Click_filter', params: funding },
  FUNDING_ROUNDS_LIST_FILTER_RESET_ALL: { event: 'Reset_all_filter', params: funding },
  FUNDING_ROUNDS_LIST_FILTER_APPLY: {
    event: 'Apply_filter',
    params: { ...funding, entity_label: 'Filter', app_type: first },
  },
  FUNDING_ROUNDS_LIST_FILTER_APPLY_SORT: {
    event: 'Apply_filter',
    params: { ...funding, entity_label: 'Sorting', app_type: first },
  },
  FUNDING_ROUNDS_FILTER_SUBSCREEN_APPLY: {
    event: 'Apply_subfilter',
    params: { ...funding, entity_label: first, app_type: second },
  },

  LAUNCHPAD_DETAIL_CLICK_TIMEFRAME: {
    event: 'click_title_timeframe',
    params: { app_element: 'launchpads', app_type: first, entity_label: second },
  },
});
