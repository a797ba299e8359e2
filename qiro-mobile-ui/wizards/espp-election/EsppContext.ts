/*
 * Joins the records, the way through the steps and the answers of a visit into one value, which
 * EsppWizard provides and the steps read through useEspp. Answers are partial, so a step hands
 * over just the fields that it changes.
 */
import type { Submission } from '@zek/responsive-common-ui/resources';
import { createWizardContext } from '../frame/createWizardContext.ts';
import type { ElectionSteps } from '../frame/useElectionSteps.ts';
import type { Election, EsppAnswers, EsppStep } from './election.ts';
import type { EsppDistributionMethod } from './esppRecords.ts';
import type { EsppSubmission } from './esppResources.ts';
import type { EsppRecords } from './useEsppRecords.ts';

/** What every step of the wizard may know and do. */
export interface EsppContext extends EsppRecords, ElectionSteps<EsppStep> {
  /** What is elected so far. */
  election: Election;
  answer: (answers: Partial<EsppAnswers>) => void;
  distributionMethods: readonly EsppDistributionMethod[];
  submission: Submission<EsppSubmission, unknown>;
}

export const [EsppProvider, useEspp] = createWizardContext<EsppContext>();
