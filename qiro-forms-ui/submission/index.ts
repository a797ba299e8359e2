/** What a wizard needs of a form without showing it: far less than the form itself. */
export { TRANSFER_FORM_TYPES, type TransferFormType } from '../open-form/forms.ts';
export { toFormFields } from './toFormFields.ts';
export { useSettlementDate } from './useSettlementDate.ts';
