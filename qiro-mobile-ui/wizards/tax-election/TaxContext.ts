import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import type { Submission } from '@zek/responsive-common-ui/resources';
import { createWizardContext } from '../frame/createWizardContext.ts';
import type { ElectionSteps } from '../frame/useElectionSteps.ts';
import type { TaxAnswers, TaxElection } from './election.ts';
import type { TaxStep } from './taxPath.ts';
import type { TaxSubmission } from './taxResources.ts';
import type { OfferedDeliveryRecords } from './useOfferedDelivery.ts';
import type { TaxRecords } from './useTaxRecords.ts';

/** What every step of the wizard may know and do. */
export interface TaxContext extends TaxRecords, ElectionSteps<TaxStep> {
  /** What was answered, and what else is elected so far. */
  answers: Partial<TaxAnswers>;
  election: TaxElection;
  answer: (answers: Partial<TaxAnswers>) => void;
  offered: OfferedDeliveryRecords;
  /** The form that is filled in on the way. */
  form: TransferFormType | null;
  submission: Submission<TaxSubmission, unknown>;
}

export const [TaxProvider, useTaxElection] = createWizardContext<TaxContext>();
