import { defineEvents, first, second } from '../eventTemplate';

const created = (event: string) => ({
  event,
  params: { app_element: 'alert', entity_label: first, app_type: second },
});

export const priceAlertEvents = defineEvents({
  PRICE_ALERT_COIN_DETAIL_SCREEN_BELL_CLICK: {
    event: 'Add_alert',
    params: { app_element: 'alert', entity_label: first },
  },
  PRICE_ALERT_LIST_SCREEN_BELL_CLICK: { event: 'New_alert', params: { app_element: 'alert' } },
  PRICE_ALERT_CREATE_FIRST_SUCCESS: created('Created_first_alert'),
  PRICE_ALERT_CREATE_SUCCESS: created('Created_alert'),
});
