import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import type { Submission } from '@zek/responsive-common-ui/resources';
import { createContext, useContext } from 'react';
import type { TaxAnswers, TaxElection } from './election.ts';
import type { TaxSubmission } from './taxResources.ts';
import type { OfferedDeliveryRecords } from './useOfferedDelivery.ts';
import type { TaxRecords } from './useTaxRecords.ts';

/** What every step of the wizard may know and do. */
export interface TaxContext extends TaxRecords {
  /** What was answered, and what else is elected so far. */
  answers: Partial<TaxAnswers>;
  election: TaxElection;
  answer: (answers: Partial<TaxAnswers>) => void;
  offered: OfferedDeliveryRecords;
  /** The form that is filled in on the way. */
  form: TransferFormType | null;
  goOn: () => void;
  goBack: () => void;
  submission: Submission<TaxSubmission, unknown>;
}

const Context = createContext<TaxContext | null>(null);

export const TaxProvider = Context.Provider;

export function useTaxElection(): TaxContext {
  const context = useContext(Context);
  if (!context) throw new Error('This is shown within the tax payment wizard only');
  return context;
}
