import { type FieldState, newField } from '../engine/field.ts';
import type { FormType } from './formTypes.ts';

/** The steps of the wizard for tax forms. */
export type WTaxStep =
  | 'personal-info'
  | 'tax-status'
  | 'verify-information'
  | 'w-tax-certification'
  | 'w9-tax-certification-instructions'
  | 'statement-of-unchanged';

/** The dialogs of the forms. */
export type ModalId =
  | 'CHECK_REFERENCE_MODAL'
  | 'COUNTRY_US_CONFIRMATION_MODAL'
  | 'MODAL_ID_COUNTRY_US_PRESENCE_IN_PAST'
  | 'MODAL_PUERTO_RICO_NOT_COUNTRY'
  | 'MODAL_W9_FDIC';

/** What belongs to one visit to a form and not to the form itself. */
export interface SessionVariables {
  /** The form on show. Answers can turn a W-8 into a W-9 and back. */
  formType: FormType;
  /** The dialog that is open, or the empty text. */
  showModalId: ModalId | '';
  wFormStep: WTaxStep;
  checkboxAuthorizeTransfer: FieldState<boolean>;
  checkboxSaveAsStandingInstr: FieldState<boolean>;
}

export const newSession = (formType: FormType): SessionVariables => ({
  formType,
  showModalId: '',
  wFormStep: 'personal-info',
  checkboxAuthorizeTransfer: newField(false),
  checkboxSaveAsStandingInstr: newField(true),
});
