import { defineEvents, first } from '../eventTemplate';

export const earnEvents = defineEvents({
  GAMIFICATION_COLLECT_SPACESHIP_DAILY: {
    event: 'Collect_task_click',
    params: { app_element: 'earn', entity_label: 'active', type: first },
  },
  GAMIFICATION_SIGN_IN_CLICK: {
    event: 'sign_up_click',
    params: { registration_authorization: 'earn', site_type: 'earn_task' },
  },
});
