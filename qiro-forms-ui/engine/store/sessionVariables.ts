import type { FormType } from '../codes.ts';
import { type FieldState, newField } from './field.ts';

export type Answer = 'YES' | 'NO';

/** The steps of the wizard for tax forms. */
export type WTaxStep =
  | 'personal-info'
  | 'tax-status'
  | 'verify-information'
  | 'w-tax-certification'
  | 'w9-tax-certification-instructions'
  | 'statement-of-unchanged';

export interface TaxStatusAnswers {
  isBornInUs: Answer | null;
  isRenouncedUSCitizenship: Answer | null;
  isSubjectToUSPersonalTax: Answer | null;
}

/** What belongs to one visit to a form and not to the form itself. */
export interface SessionVariables {
  /** The form on show. Answers can turn a W-8 into a W-9 and back. */
  formType: FormType;
  /** The dialog that is open; at most one is. */
  showModalId: string;
  wFormStep: WTaxStep;
  wFormTaxStatusAnswers: TaxStatusAnswers;
  checkboxAuthorizeTransfer: FieldState<boolean>;
  checkboxSaveAsStandingInstr: FieldState<boolean>;
  checkboxAddressNotInPOBox: FieldState<boolean>;
  checkboxAgreeRequestTaxpayerId: FieldState<boolean>;
  hasUsTaxId: FieldState<Answer | null>;
  hasForeignTaxId: FieldState<Answer | null>;
  w8StatementOfUnchangedAgreementCheckbox: FieldState<boolean>;
}

export const newSession = (formType: FormType): SessionVariables => ({
  formType,
  showModalId: '',
  wFormStep: 'personal-info',
  wFormTaxStatusAnswers: {
    isBornInUs: null,
    isRenouncedUSCitizenship: null,
    isSubjectToUSPersonalTax: null,
  },
  checkboxAuthorizeTransfer: newField(false),
  checkboxSaveAsStandingInstr: newField(true),
  checkboxAddressNotInPOBox: newField(false),
  checkboxAgreeRequestTaxpayerId: newField(false),
  hasUsTaxId: newField(null),
  hasForeignTaxId: newField(null),
  w8StatementOfUnchangedAgreementCheckbox: newField(false),
});
