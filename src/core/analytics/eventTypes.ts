import { accountEvents } from './events/accountEvents';
import { appEvents } from './events/appEvents';
import { coinEvents } from './events/coinEvents';
import { earnEvents } from './events/earnEvents';
import { homeEvents } from './events/homeEvents';
import { onboardingEvents } from './events/onboardingEvents';
import { portfolioEvents } from './events/portfolioEvents';
import { priceAlertEvents } from './events/priceAlertEvents';
import { researchEvents } from './events/researchEvents';
import { watchlistEvents } from './events/watchlistEvents';
import type { EventTemplate } from './eventTemplate';

/** Every event that the app can log; a member is the template of what is sent. */
export const EnumAnalyticsEventType = {
  ...appEvents,
  ...onboardingEvents,
  ...accountEvents,
  ...homeEvents,
  ...earnEvents,
  ...coinEvents,
  ...watchlistEvents,
  ...priceAlertEvents,
  ...portfolioEvents,
  ...researchEvents,
};
export type EnumAnalyticsEventType = EventTemplate;
