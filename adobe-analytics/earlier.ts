/*
 * Offers the package as the earlier release had it: the shared code is passed on, the tables are
 * cut to their first entries, and loading the module switches the shared `line` to that release.
 */
import * as keys from './keys.ts';
import { earlier, startLine } from './line.ts';

export { Analytics, type AnalyticsProps } from './Analytics.tsx';
export {
  type AnalyticsEvent,
  buildAnalyticsProps,
  buildComponentClickAnalytics,
  buildEventArgs,
  buildFormTrackingAnalytics,
} from './analyticsEvent.ts';
export { buildQvtWrapperEvent, type HostAnalyticsEvent } from './buildQvtWrapperEvent.ts';
export { ANALYTICS_DATA_ATTRIBUTES, ANALYTICS_TEST_ID } from './keys.ts';
export { getDate, type PageDetails, pagesMapper } from './pageDetails.ts';
export { setListenerAttached, useAnalytics } from './useAnalytics.ts';

/**
 * Relies on string keys keeping the order in which the table lists them, so a new entry put before
 * the cut would push an old one out.
 */
const first = <Table extends object>(count: number, table: Table) =>
  Object.fromEntries(Object.entries(table).slice(0, count)) as Partial<Table>;

export const ANALYTICS_EVENTS_NAMES = first(3, keys.ANALYTICS_EVENTS_NAMES);
export const ANALYTIC_EVENT_DETAILS = first(3, keys.ANALYTIC_EVENT_DETAILS);
export const QVT_ANALYTICS_EVENT_KEYS = first(3, keys.QVT_ANALYTICS_EVENT_KEYS);
export const ANALYTICS_EVENT_DETAILS_KEYS = first(13, keys.ANALYTICS_EVENT_DETAILS_KEYS);
export const QVT_ANALYTICS_EVENT_DETAILS = first(13, keys.QVT_ANALYTICS_EVENT_DETAILS);
/**
 * Cut at 13 like the two tables it is built from, so that the three stay in step.
 */
export const QVT_KEYS_MAP: typeof keys.QVT_KEYS_MAP = new Map([...keys.QVT_KEYS_MAP].slice(0, 13));

// Runs on import and changes state that `index.ts` shares, so code using that entry point in the
// same page is switched as well.
startLine(earlier);
