import type { Submission } from '@zek/responsive-common-ui/resources';
import { createContext, useContext } from 'react';
import type { Election, EsppAnswers } from './election.ts';
import type { EsppDistributionMethod } from './esppRecords.ts';
import type { EsppSubmission } from './esppResources.ts';
import type { EsppStep } from './steps.ts';
import type { EsppRecords } from './useEsppRecords.ts';

/** What every step of the wizard may know and do. */
export interface EsppContext extends EsppRecords {
  step: EsppStep;
  /** What is elected so far. */
  election: Election;
  answer: (answers: Partial<EsppAnswers>) => void;
  distributionMethods: readonly EsppDistributionMethod[];
  goOn: () => void;
  goBack: () => void;
  /** Opens the step that shows what a contribution comes to. */
  goToModel: () => void;
  submission: Submission<EsppSubmission, unknown>;
}

const Context = createContext<EsppContext | null>(null);

export const EsppProvider = Context.Provider;

export function useEspp(): EsppContext {
  const context = useContext(Context);
  if (!context) throw new Error('This is shown within the stock purchase wizard only');
  return context;
}
