import {
  type AnalyticsEvent,
  buildComponentClickAnalytics,
  buildEventArgs,
  buildFormTrackingAnalytics,
  buildQvtWrapperEvent,
} from '@zek/adobe-analytics';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { tellPhone } from './phone.ts';

/** Hands a record to the phone app: one of a tap on a marked element, or one that is made here. */
export const postHostAnalytics = (event: AnalyticsEvent): void =>
  tellPhone('analytics', line.convertsAnalytics ? buildQvtWrapperEvent(event) : event);

const clicks = { button: 'adobe:analytics.button.click', link: 'adobe:analytics.link.click' } as const;

/** Marks a button, or a link, whose taps are recorded with its words. */
export const clickAnalytics = (words: string, type: keyof typeof clicks = 'button') =>
  buildComponentClickAnalytics({
    componentName: t('adobe:analytics.componentName'),
    clickName: t(clicks[type], { name: words.toLowerCase() }),
  });

/** What the data collector knows one of several options by: its name without blanks. */
export const optionMark = (
  kind: 'data.collector.proceedType.value' | 'data.collector.deliveryMethod.value',
  name: string,
): string | undefined => (line.marksOptions ? t(kind, { 0: name.replaceAll(/\s/g, '') }) : undefined);

export interface FormDetails {
  /** How far the participant has come; absent where that does not matter. */
  milestone?: string;
  productDetails?: string;
  transactionType?: string;
}

/** What is recorded of the participant's way through the wizard. */
function formDetails({ milestone, productDetails, transactionType }: FormDetails) {
  return {
    formMilestone: milestone?.toLowerCase() ?? t('adobe:analytics.defaultFormMilestone'),
    formName: t('adobe:analytics.componentName'),
    ...(productDetails && { productDetails: productDetails.toLowerCase() }),
    ...(transactionType && {
      transactionType: t.code(`transaction.${transactionType.toLowerCase()}.name`).toLowerCase(),
    }),
  };
}

/** Marks an element whose taps are recorded as a step on that way. */
export const formAnalytics = (details: FormDetails) => buildFormTrackingAnalytics(formDetails(details));

/** Records a step on that way at once. */
export const reportForm = (details: FormDetails): void => report(formDetails(details));

/** Records that the participant was told of an obstacle. */
export const reportNotice = (title: string): void =>
  report({
    formMilestone: t('adobe:analytics.popup.error.formMilestone'),
    formName: t('adobe:analytics.popup.error.formName'),
    formError: title.toLowerCase(),
  });

function report(details: Record<string, string>): void {
  if (!line.reportsSteps) return;
  const event = buildEventArgs('formTracking', details);
  if (event) postHostAnalytics(event);
}
