/** What a release of the analytics wrapper can do, by name. */
export interface AnalyticsLine {
  /** Knows the event "stateTracking" and its details. */
  tracksStates: boolean;
  /** Every record for the phone app has a `trackEvent`, be it one without a value. */
  alwaysHasTrackEvent: boolean;
}

export const current: AnalyticsLine = { tracksStates: true, alwaysHasTrackEvent: false };

export const earlier: AnalyticsLine = { tracksStates: false, alwaysHasTrackEvent: true };

/** The release that this page runs. */
export let line = current;

/** Called once, before anything is recorded. */
export function startLine(record: AnalyticsLine): void {
  line = record;
}
