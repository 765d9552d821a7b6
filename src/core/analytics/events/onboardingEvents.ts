import { defineEvents, first, second } from '../eventTemplate';

const button = { app_element: 'button', entity_label: first };

export const onboardingEvents = defineEvents({
  ONBOARDING_BTN_SKIP: { event: 'Skip', params: button },
  ONBOARDING_BTN_CLICK: { event: 'Onboarding_Click', params: { app_element: first, entity_label: second } },
  ONBOARDING_ALERTS: { event: 'Onboarding_alerts', params: button },
  ONBOARDING_GO_BACK: { event: 'Navigation_Click', params: { app_element: 'button', entity_label: 'back' } },
  ONBOARDING_HOME_WIDGET_VIEWED: {
    event: 'Banner_View',
    params: { app_element: 'inline_banner', entity_label: first },
  },
  ONBOARDING_HOME_WIDGET_BTN_CLICK: { event: 'Banner_Click', params: button },
  ONBOARDING_HOME_WIDGET_CLOSE_CLICK: { event: 'Banner_Close', params: button },
});
