/*
 * Translates a record into the message for the phone app: it picks the record's details, derives a
 * tracking entry from them and renames their keys. The release in `line` is read at each call and
 * decides whether an empty tracking entry is left out.
 */
import type { AnalyticsEvent, EventDetails } from './analyticsEvent.ts';
import { QVT_KEYS_MAP } from './keys.ts';
import { line } from './line.ts';

/** An event as the phone app passes it on to the analytics. */
export interface HostAnalyticsEvent {
  trackEvent?: unknown;
  trackState?: string;
  event: AnalyticsEvent['event'];
  details?: Readonly<Record<string, unknown>>;
}

/** Turns an app's record into that of the phone app. */
export function buildQvtWrapperEvent(record: AnalyticsEvent): HostAnalyticsEvent {
  const { event, componentDetails, formDetails, stateDetails } = record;
  const details = stateDetails ?? formDetails ?? componentDetails;

  // The spreads fix the order of the keys, with the tracking entry first. A state without a
  // section gets no `trackState`, and a page view gets no details, as none of its entries is read
  // above.
  return {
    ...(stateDetails?.section
      ? { trackState: Object.values(stateDetails).join('|') }
      : trackEventOf(formDetails?.formMilestone || componentDetails?.clickName)),
    event,
    ...(details && { details: withHostKeys(details) }),
  };
}

function trackEventOf(name: unknown): Pick<HostAnalyticsEvent, 'trackEvent'> {
  // An empty name becomes undefined: for '' the result is an empty object now, and a `trackEvent`
  // without a value in the earlier release.
  return name || line.alwaysHasTrackEvent ? { trackEvent: name || undefined } : {};
}

/**
 * Keys missing from the map keep their own name. Where two keys map to one, the later value
 * replaces the earlier.
 */
function withHostKeys(details: EventDetails): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(details).map(([key, value]) => [QVT_KEYS_MAP.get(key) ?? key, value]),
  );
}
