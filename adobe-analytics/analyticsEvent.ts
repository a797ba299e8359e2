import { ANALYTICS_DATA_ATTRIBUTES, type ANALYTICS_EVENTS_NAMES, type DetailKey } from './keys.ts';
import { line } from './line.ts';
import type { PageDetails } from './pageDetails.ts';

type EventName = (typeof ANALYTICS_EVENTS_NAMES)[keyof typeof ANALYTICS_EVENTS_NAMES];

export type EventDetails = { readonly [key in DetailKey]?: unknown };

/** What an app records: an event and the details that belong to it. */
export interface AnalyticsEvent {
  event: EventName;
  pageDetails?: PageDetails;
  componentDetails?: EventDetails;
  formDetails?: EventDetails;
  stateDetails?: EventDetails;
}

const CONTAINERS = {
  pageView: 'pageDetails',
  componentClick: 'componentDetails',
  formTracking: 'formDetails',
  stateTracking: 'stateDetails',
} as const satisfies Record<EventName, keyof AnalyticsEvent>;

function isEventName(name: string): name is EventName {
  return Object.hasOwn(CONTAINERS, name) && (name !== 'stateTracking' || line.tracksStates);
}

/** The record of an event; nothing for a name that is none of an event. */
export function buildEventArgs(
  name: string,
  details: EventDetails | PageDetails,
): AnalyticsEvent | undefined {
  return isEventName(name) ? { event: name, [CONTAINERS[name]]: details } : undefined;
}

/** The attributes that mark an element, so that each click on it records the event. */
export function buildAnalyticsProps(name: string, details: EventDetails) {
  return {
    [ANALYTICS_DATA_ATTRIBUTES.NAME]: name,
    [ANALYTICS_DATA_ATTRIBUTES.DETAILS]: JSON.stringify(details),
  };
}

export const buildComponentClickAnalytics = (details: EventDetails) =>
  buildAnalyticsProps('componentClick', details);

export const buildFormTrackingAnalytics = (details: EventDetails) =>
  buildAnalyticsProps('formTracking', details);

export const buildStateTrackingAnalytics = (details: EventDetails) =>
  buildAnalyticsProps('stateTracking', details);
