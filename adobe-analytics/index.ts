export { Analytics, type AnalyticsProps } from './Analytics.tsx';
export {
  type AnalyticsEvent,
  buildAnalyticsProps,
  buildComponentClickAnalytics,
  buildEventArgs,
  buildFormTrackingAnalytics,
  buildStateTrackingAnalytics,
} from './analyticsEvent.ts';
export { buildQvtWrapperEvent, type HostAnalyticsEvent } from './buildQvtWrapperEvent.ts';
export {
  ANALYTIC_EVENT_DETAILS,
  ANALYTICS_DATA_ATTRIBUTES,
  ANALYTICS_EVENT_DETAILS_KEYS,
  ANALYTICS_EVENTS_NAMES,
  ANALYTICS_TEST_ID,
  QVT_ANALYTICS_EVENT_DETAILS,
  QVT_ANALYTICS_EVENT_KEYS,
  QVT_KEYS_MAP,
} from './keys.ts';
export { getDate, type PageDetails, pagesMapper } from './pageDetails.ts';
export { setListenerAttached, useAnalytics } from './useAnalytics.ts';
