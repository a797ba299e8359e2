import { type AnalyticsEvent, buildEventArgs, buildQvtWrapperEvent } from '@zek/adobe-analytics';
import { handlePostMessage } from '@zek/responsive-common-ui/host';

/** Hands a record of what the participant did to the phone app, which passes it on. */
export function handleAnalyticsEvent(event: AnalyticsEvent): void {
  handlePostMessage({ appName: 'fromsUI', action: 'analytics', value: buildQvtWrapperEvent(event) });
}

/** Records what the participant did, such as completing a step. */
export function recordEvent(...event: Parameters<typeof buildEventArgs>): void {
  const record = buildEventArgs(...event);
  if (record) handleAnalyticsEvent(record);
}
