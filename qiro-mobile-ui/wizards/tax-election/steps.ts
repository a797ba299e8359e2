import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import { stepBeside, type WizardStep } from '@zek/responsive-common-ui/steps';

export const TAX_PATH = {
  START: 'start',
  TAX_PAYMENT_METHOD: 'tax-payment-method',
  PROCEEDS_METHOD: 'proceeds-method',
  FORM: 'form',
  VERIFY: 'verify',
  SUCCESS: 'success',
} as const;

export type TaxStep = (typeof TAX_PATH)[keyof typeof TAX_PATH];

/** What decides which steps an election takes. */
export interface Journey {
  /** The transfer form that is filled in on the way. */
  form: TransferFormType | null;
}

const STEPS: readonly WizardStep<TaxStep, Journey>[] = [
  { name: TAX_PATH.START },
  { name: TAX_PATH.TAX_PAYMENT_METHOD },
  { name: TAX_PATH.PROCEEDS_METHOD },
  { name: TAX_PATH.FORM, isTaken: ({ form }) => form !== null },
  { name: TAX_PATH.VERIFY },
  { name: TAX_PATH.SUCCESS },
];

/** The step that comes next on an election's way, or the one before. */
export const neighbourOf = (name: TaxStep, direction: 'next' | 'previous', journey: Journey) =>
  stepBeside(STEPS, name, direction, journey)?.name;
