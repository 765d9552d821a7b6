import { quietly } from '@/core/quietly';
import { showAlert } from '@/platform/alert';
import { logEvent, logScreenView, setAnalyticsUserId } from '@/platform/analytics';

import type { AnalyticsArguments, AnalyticsValue } from './eventTemplate';
import type { EnumAnalyticsEventType } from './eventTypes';

const TEXT_LIMIT = 24;

/** Developers can see each event in an alert at the moment it is sent. */
export const ANALYTICS_LOG_EVENT_ALERT = { current: false };

/** The event's name and parameters with the arguments filled in, before they are cleaned. */
export function generateLogEvent(
  { event, params = {} }: EnumAnalyticsEventType,
  args: AnalyticsArguments = [],
) {
  return {
    event: typeof event === 'function' ? event(args) : event,
    params: Object.entries(params).map(([name, value]): [string, AnalyticsValue] => [
      name,
      typeof value === 'function' ? value(args) : value,
    ]),
  };
}

/** Sends the event without waiting; no failure reaches the caller. No type, no event. */
export function analyticsLogEvent(type: EnumAnalyticsEventType | undefined, args?: AnalyticsArguments): void {
  if (!type) return;
  const { event, params } = generateLogEvent(type, args);
  const sent = clean(params);
  if (ANALYTICS_LOG_EVENT_ALERT.current) showAlert(event, JSON.stringify(sent));
  void quietly(() => logEvent(event, sent));
}

export function analyticsLogScreen(
  screenName: string,
  previousRouteName: string,
  routeParams?: object | null,
): Promise<void> {
  return quietly(() =>
    logScreenView({
      screen_name: screenName,
      screen_class: screenName,
      previousRouteName,
      ...(routeParams && { params: JSON.stringify(routeParams).slice(0, TEXT_LIMIT) }),
    }),
  );
}

/** The signed-in user's id, or none after signing out. */
export const analyticsSetUserId = (id: string | null) => quietly(() => setAnalyticsUserId(id));

function clean(params: [string, AnalyticsValue][]): Record<string, string | number> {
  const sent: Record<string, string | number> = {};
  for (const [name, value] of params) {
    if (value === undefined || value === null || value === '') continue;
    sent[name] = typeof value === 'string' ? value.slice(0, TEXT_LIMIT) : value;
  }
  return sent;
}
