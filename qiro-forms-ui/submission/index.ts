/** What a wizard needs of a form without showing it: far less than the form itself. */
export { toFormFields } from './toFormFields.ts';
export { useSettlementDate } from './useSettlementDate.ts';
