/*
 * Reports moments of the tax form wizard as analytics events. Each function hands one event to
 * `recordEvent`, its wording looked up among the texts, and keeps nothing between calls.
 */
import { recordEvent } from '../open-form/analytics.ts';
import { t } from '../texts/index.ts';

const formName = t('adobe:analytics.componentName');

/**
 * The section tells a form that stands alone from one within a host's flow; the other two fields
 * are the same for both.
 */
export const trackWizard = (isStandalone: boolean) =>
  recordEvent('stateTracking', {
    section: t(isStandalone ? 'adobe:analytics.state.settings' : 'adobe:analytics.state.equity.awards'),
    siteSection: t('adobe:analytics.state.forms'),
    siteSubSection: t('adobe:analytics.state.forms.w9w8'),
  });

export const trackStep = (step: number) =>
  recordEvent('formTracking', { formName, formMilestone: t('adobe:analytics.step.complete', { step }) });

export const trackSubmission = () =>
  recordEvent('formTracking', { formName, formMilestone: t('adobe:analytics.click.on.submit') });

/** The way back through the list of steps. */
export const trackEarlierStep = (name: string) =>
  recordEvent('componentClick', {
    componentName: formName,
    clickName: t('adobe:analytics.previous.items.in.menu', { name: name.toLowerCase() }),
  });
