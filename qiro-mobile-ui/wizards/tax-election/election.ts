import type { FormsState } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { line } from '#line';
import type {
  DeliveryAccount,
  DeliveryOption,
  MethodOption,
  RateRule,
  TaxElectionConfiguration,
  TaxElectionDetails,
} from './taxRecords.ts';

/** What the participant has answered in this wizard. */
export interface TaxAnswers {
  paymentMethod: string;
  /** As it was typed. */
  federalRate: string;
  stateRate: string;
  shareDeliveryMethod: string;
  cashDeliveryMethod: string;
  accountNumber: string;
  carryForward: boolean;
  /** The transfer form, as far as it was filled in. */
  form: FormsState;
  isFormComplete: boolean;
}

export type RateName = 'federalRate' | 'stateRate';

const WITHHOLD = 'WITHHOLD';
const PRIMARY_DELIVERY = 'PW_ACCOUNT';

/** The last method that is marked as the company's choice. */
export const defaultOf = (options: readonly MethodOption[]): string | null =>
  options.findLast(({ isDefault }) => isDefault)?.method ?? null;

export const paymentMethodOf = (
  { paymentMethod }: Partial<TaxAnswers>,
  onFile: TaxElectionDetails,
  options: readonly MethodOption[],
): string | null => paymentMethod ?? onFile.taxPaymentMethod ?? defaultOf(options);

/** Whether the participant may have more withheld than the payment takes. */
export const mayRaiseRates = (
  paymentMethod: string | null,
  { isWithholdingAllowed }: TaxElectionConfiguration,
) => isWithholdingAllowed && paymentMethod !== WITHHOLD;

/** The rates as they were typed, else those on file. */
export function ratesOf(
  answers: Partial<TaxAnswers>,
  paymentMethod: string | null,
  configuration: TaxElectionConfiguration,
): Record<RateName, string> {
  if (paymentMethod === WITHHOLD) return { federalRate: '', stateRate: '' };
  const onFile = ({ current }: RateRule) =>
    configuration.isWithholdingAllowed && current !== 0 ? String(current) : '';
  return {
    federalRate: answers.federalRate ?? onFile(configuration.federal),
    stateRate: answers.stateRate ?? onFile(configuration.state),
  };
}

/** Whether a typed rate keeps within the company's bounds. None at all does. */
export function isRateValid(typed: string, { min, max }: RateRule): boolean {
  if (typed === '') return true;
  const rate = Number(typed);
  return rate >= 0 && rate >= min && rate <= max;
}

export const areRatesValid = (
  { federalRate, stateRate }: Record<RateName, string>,
  { federal, state }: TaxElectionConfiguration,
): boolean => isRateValid(federalRate, federal) && isRateValid(stateRate, state);

/**
 * What another payment method makes of the answers: other ways of delivery are offered, and the rates on file stand
 * again in place of typed ones.
 */
export const answerPayment = (
  paymentMethod: string,
  { federal, state }: TaxElectionConfiguration,
): Partial<TaxAnswers> => ({
  paymentMethod,
  ...((paymentMethod === WITHHOLD || federal.current !== 0) && { federalRate: undefined }),
  ...((paymentMethod === WITHHOLD || state.current !== 0) && { stateRate: undefined }),
  ...answerShares(undefined),
});

export const answerShares = (shareDeliveryMethod: string | undefined): Partial<TaxAnswers> => ({
  shareDeliveryMethod,
  ...answerCash(undefined),
});

export const answerCash = (cashDeliveryMethod: string | undefined): Partial<TaxAnswers> => ({
  cashDeliveryMethod,
  accountNumber: undefined,
});

/** What is offered for the chosen payment method. */
interface OfferedDelivery {
  shares: readonly DeliveryOption[];
  /** The list that the participant chooses the way of the cash from: none where no cash is left. */
  cash: readonly DeliveryOption[];
}

export interface Delivery {
  shareDeliveryMethod: string | null;
  cashDeliveryMethod: string | null;
  accountNumber: string | null;
  availableAccounts: readonly DeliveryAccount[];
}

/** All that is elected. */
export interface TaxElection extends Delivery, Record<RateName, string> {
  paymentMethod: string | null;
  carryForward: boolean;
}

/** Where shares and cash go: as the participant has chosen among what is offered, else as the company has it. */
export function deliveryOf(answers: Partial<TaxAnswers>, { shares, cash }: OfferedDelivery): Delivery {
  const shareOption = chosenOption(shares, answers.shareDeliveryMethod);
  const cashOption = chosenOption(cash, answers.cashDeliveryMethod);
  // Where there is cash, its way says whether an account is needed.
  const availableAccounts = (cashOption ?? shareOption)?.accounts ?? [];
  const account =
    availableAccounts.find(({ accountNumber }) => accountNumber === answers.accountNumber) ??
    availableAccounts.find(({ isPrimary }) => isPrimary) ??
    availableAccounts[0];
  return {
    shareDeliveryMethod: shareOption?.method ?? null,
    cashDeliveryMethod: cashOption?.method ?? null,
    accountNumber: account?.accountNumber ?? null,
    availableAccounts,
  };
}

/**
 * Whether it is said where the shares go, or the cash. Who has the shares sold and says nothing of the cash gets it
 * by the company's default, as the page tells them.
 */
export const isDelivered = ({ shareDeliveryMethod, cashDeliveryMethod }: Delivery): boolean =>
  shareDeliveryMethod !== null || cashDeliveryMethod !== null;

/** The transfer form, once it was filled in; null where that was the one of another delivery. */
export const filledForm = (
  { form, isFormComplete }: Partial<TaxAnswers>,
  type: TransferFormType | null,
): FormsState | null =>
  isFormComplete && form?.sessionVariable.formType === type && type !== null ? form : null;

/** A method that is no longer offered gives way to the company's choice. */
export const chosenOption = (options: readonly DeliveryOption[], chosen: string | undefined) =>
  options.find(({ method }) => method === chosen) ??
  options.find(({ method }) => method === defaultOf(options));

/** The account that an election names. */
export function accountToSubmit({
  accountNumber,
  availableAccounts,
  shareDeliveryMethod,
}: Delivery): string | null {
  const isPrimary = availableAccounts.find((account) => account.accountNumber === accountNumber)?.isPrimary;
  const isLeftOut = line.leavesOutPrimaryAccount && shareDeliveryMethod === PRIMARY_DELIVERY && isPrimary;
  return isLeftOut ? null : accountNumber;
}
