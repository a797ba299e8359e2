import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '../../../core/requests/replies/index.ts';
import { openWizard } from '../../../core/wizards/openWizard.ts';
import { getTaxWizardLink } from '../../../core/wizards/wizardLinks.ts';

/** Lets the participant elect how the taxes of a vesting are paid. */
export const openTaxWizard = ({ awardNumberEncrypted, vestDate }: TaxPaymentElection) =>
  openWizard(getTaxWizardLink(awardNumberEncrypted, utils.formatDateLeadingZero(vestDate)));
