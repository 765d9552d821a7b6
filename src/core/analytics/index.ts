export {
  ANALYTICS_LOG_EVENT_ALERT,
  analyticsLogEvent,
  analyticsLogScreen,
  analyticsSetUserId,
  generateLogEvent,
} from './analytics';
export { EnumAnalyticsEventType } from './eventTypes';
