import { useContext, useEffect, useEffectEvent } from 'react';
import { UNSAFE_LocationContext } from 'react-router';
import { type AnalyticsEvent, buildEventArgs } from './analyticsEvent.ts';
import { ANALYTICS_DATA_ATTRIBUTES } from './keys.ts';
import type { PageDetails } from './pageDetails.ts';

declare global {
  interface Window {
    /** Tells every copy of this package in the page that one of them listens to the window already. */
    ANALYTICS_LISTENER_ATTACHED?: boolean;
  }
}

export interface AnalyticsOptions {
  /** Receives each record; it decides where the record goes. */
  analyticsHandler: (event: AnalyticsEvent) => void;
  /** Records a page view for each route, with the details that `pagesMapper` gives. */
  trackLocationChange?: boolean;
  pagesMapper?: (path: string) => PageDetails;
  /** Where clicks are listened for. */
  element?: Window | HTMLElement | null;
}

export function setListenerAttached(element: EventTarget, isAttached: boolean): void {
  if (element === window) window.ANALYTICS_LISTENER_ATTACHED = isAttached;
}

/** Records the clicks on marked elements inside `element` and, if asked to, the views of pages. */
export function useAnalytics({
  analyticsHandler,
  trackLocationChange = false,
  pagesMapper,
  element,
}: AnalyticsOptions): void {
  useEffect(() => {
    if (!element || (element === window && window.ANALYTICS_LISTENER_ATTACHED)) return;
    const handleClick = ({ target }: Event) => recordClick(target, analyticsHandler);
    element.addEventListener('click', handleClick);
    setListenerAttached(element, true);
    return () => {
      element.removeEventListener('click', handleClick);
      setListenerAttached(element, false);
    };
  }, [element, analyticsHandler]);

  // Outside a router there is no location, and reading it by the router's own hook would fail.
  const location = useContext(UNSAFE_LocationContext)?.location;
  const recordPageView = useEffectEvent((details: PageDetails) => {
    const record = buildEventArgs('pageView', details);
    if (record) analyticsHandler(record);
  });
  useEffect(() => {
    if (!trackLocationChange || !pagesMapper || element !== window || !location) return;
    recordPageView(pagesMapper(location.pathname));
  }, [trackLocationChange, pagesMapper, element, location]);
}

function recordClick(target: EventTarget | null, analyticsHandler: AnalyticsOptions['analyticsHandler']) {
  if (!(target instanceof Element)) return;
  const name = target.getAttribute(ANALYTICS_DATA_ATTRIBUTES.NAME);
  if (!name || name === 'pageView') return;
  try {
    const details: unknown = JSON.parse(target.getAttribute(ANALYTICS_DATA_ATTRIBUTES.DETAILS) ?? '');
    const record = typeof details === 'object' && details !== null && buildEventArgs(name, details);
    if (record) analyticsHandler(record);
  } catch {
    // What cannot be recorded must not disturb what the click does.
  }
}
