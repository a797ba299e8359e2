import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { openWizard } from '#core/requests/phone.ts';
import { getTaxWizardLink } from '#core/wizards/wizardLinks.ts';

/** Lets the participant elect how the taxes of a vesting are paid. */
export const openTaxWizard = ({ awardNumberEncrypted, vestDate }: TaxPaymentElection) =>
  vestDate && openWizard(getTaxWizardLink(awardNumberEncrypted, utils.formatDateLeadingZero(vestDate)));
