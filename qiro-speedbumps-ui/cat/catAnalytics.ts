import { type AnalyticsEvent, buildEventArgs, buildQvtWrapperEvent } from '@zek/adobe-analytics';
import { postToHost } from './postToHost.ts';

type Milestone =
  | 'identifier selected'
  | 'click on back button'
  | 'submit identifier details'
  | 'submitted identifier details successfully'
  | 'skip'
  | 'logout';

/** Tells the analytics, through the phone app, how far the participant came. */
export function trackMilestone(formMilestone: Milestone): void {
  sendCatAnalytics(buildEventArgs('formTracking', { formMilestone, formName: 'cat verification' }));
}

/** Tells the analytics that the flow is shown. */
export function trackShowing(): void {
  const name = 'CAT verification';
  sendCatAnalytics(
    buildEventArgs('stateTracking', { section: 'login', siteSection: name, siteSubSection: name }),
  );
}

function sendCatAnalytics(event: AnalyticsEvent | undefined): void {
  if (event) postToHost({ action: 'analytics', value: buildQvtWrapperEvent(event) });
}
