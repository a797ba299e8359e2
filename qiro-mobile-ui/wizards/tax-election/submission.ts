/*
 * Flattens the election and the optional transfer form into one request body, next to the vesting
 * that addresses it. Typed rates become numbers or null on the way.
 */
import type { FormsState } from '@zek/qiro-forms-ui';
import { toFormFields } from '@zek/qiro-forms-ui/submission';
import { accountToSubmit, type TaxElection } from './election.ts';
import type { GrantVesting, TaxSubmission } from './taxResources.ts';

/** What is handed in for a vesting, letter by letter, with the transfer form where one was filled in. */
export function toSubmission(
  vesting: GrantVesting,
  election: TaxElection,
  form: FormsState | null,
  fullName: string,
): TaxSubmission {
  const { paymentMethod, shareDeliveryMethod, cashDeliveryMethod, carryForward } = election;
  const isCertified = form !== null && shareDeliveryMethod === 'DIRECT_REGISTRATION_SYSTEM';
  // The form's fields are spread last, so they replace body members of the same name; a null form
  // adds nothing.
  return {
    ...vesting,
    hasForm: form !== null,
    body: {
      taxPaymentMethod: paymentMethod,
      shareDeliveryMethod,
      cashDeliveryMethod,
      federalTaxPercentage: readRate(election.federalRate),
      stateTaxPercentage: readRate(election.stateRate),
      accountNumber: accountToSubmit(election),
      carryForward,
      nameOnCertificate: isCertified ? fullName : '',
      ...(form && toFormFields(form, vesting.vestDate)),
    },
  };
}

/**
 * Blank text needs its own check because Number('') is 0: '' and 'NaN' give null, '0' gives 0 and
 * '30.5' gives 30.5.
 */
const readRate = (typed: string): number | null =>
  typed.trim() === '' || Number.isNaN(Number(typed)) ? null : Number(typed);
