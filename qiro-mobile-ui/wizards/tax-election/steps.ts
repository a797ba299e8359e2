/*
 * Describes the wizard as a table of steps, each with its screen and the rules that judge a
 * Journey. The rules are plain functions of that one object, so they hold no state and can be
 * asked about any step, not just the one on screen. Start, verify and success ask nothing and
 * count as complete.
 */
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { asksNothing } from '@zek/responsive-common-ui/steps';
import type { ElectionStep } from '../frame/useElectionSteps.ts';
import { areRatesValid, isDelivered, type TaxElection } from './election.ts';
import { FormStep } from './FormStep.tsx';
import { TaxPaymentMethodStep } from './payment/TaxPaymentMethodStep.tsx';
import { ProceedsMethodStep } from './proceeds/ProceedsMethodStep.tsx';
import { StartStep } from './StartStep.tsx';
import { SuccessStep } from './SuccessStep.tsx';
import { TAX_PATH, type TaxStep } from './taxPath.ts';
import type { TaxElectionConfiguration } from './taxRecords.ts';
import { VerifyStep } from './VerifyStep.tsx';

/** What decides which steps an election takes, and which of them are complete. */
export interface Journey {
  election: TaxElection;
  configuration: TaxElectionConfiguration;
  /** The transfer form that is filled in on the way. */
  form: TransferFormType | null;
  /**
   * Matters only when form is not null, as the form step is not taken otherwise.
   */
  isFormComplete: boolean;
}

/**
 * The numbers are fixed and not derived from the position: the form step has none, so verify is
 * number 3 with or without it.
 */
export const STEPS: readonly ElectionStep<TaxStep, Journey>[] = [
  { name: TAX_PATH.START, isComplete: asksNothing, Screen: StartStep },
  {
    name: TAX_PATH.TAX_PAYMENT_METHOD,
    isComplete: ({ election, configuration }) => areRatesValid(election, configuration),
    number: () => 1,
    Screen: TaxPaymentMethodStep,
  },
  {
    name: TAX_PATH.PROCEEDS_METHOD,
    isComplete: ({ election }) => isDelivered(election),
    number: () => 2,
    Screen: ProceedsMethodStep,
  },
  {
    name: TAX_PATH.FORM,
    // For example, formToFill gives null for INT_WIRE when setting 4878 is not among the settings,
    // and for CHECK, which needs no form.
    isTaken: ({ form }) => form !== null,
    isComplete: ({ isFormComplete }) => isFormComplete,
    Screen: FormStep,
  },
  { name: TAX_PATH.VERIFY, isComplete: asksNothing, number: () => 3, Screen: VerifyStep },
  { name: TAX_PATH.SUCCESS, isComplete: asksNothing, Screen: SuccessStep },
];
