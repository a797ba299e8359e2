import { buildEventArgs } from '@zek/adobe-analytics';
import { handleAnalyticsEvent } from '#core/analytics/analytics.ts';
import { line } from '#line';
import { type TextKey, t } from '../texts/index.ts';

const MILESTONE = 'common.analytics.taxPaymentElection';

type Milestone =
  Extract<TextKey, `${typeof MILESTONE}.${string}`> extends `${typeof MILESTONE}.${infer Name}`
    ? Name
    : never;

/** Reports a step on the way, where analytics hear of more than the end. */
export function reportStep(...step: Parameters<typeof reportMilestone>): void {
  if (line.reportsElectionSteps) reportMilestone(...step);
}

/** Reports how far the participant has come, and with which answers. */
export function reportMilestone(milestone: Milestone, taxElectionAnswers?: string): void {
  handleAnalyticsEvent(
    buildEventArgs('formTracking', {
      formMilestone: t.code(`${MILESTONE}.${milestone}`),
      formName: t(MILESTONE),
      ...(taxElectionAnswers !== undefined && { taxElectionAnswers }),
    }),
  );
}
