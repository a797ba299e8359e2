/** The two parts of a snapshot that hosts read. */
export const REDUCER = { SESSION_VARIABLE: 'sessionVariable', FORM: 'form' } as const;

/** Names for hosts that read a snapshot. What a tax form was answered lies in the form, not in its session. */
export const SESSION_VARIABLES = {
  FORM_TYPE: 'formType',
  SHOW_MODAL_ID: 'showModalId',
  W_TAX_FORM_STEP: 'wFormStep',
  W_TAX_FORM_TAX_STATUS_ANSWERS: 'wFormTaxStatusAnswers',
  HAS_US_TAX_ID: 'hasUsTaxId',
  HAS_FOREIGN_TAX_ID: 'hasForeignTaxId',
  W8_STATEMENT_OF_UNCHANGED_AGREEMENT_CHECKBOX: 'w8StatementOfUnchangedAgreementCheckbox',
  CHECKBOX_AUTHORIZE_TRANSFER: 'checkboxAuthorizeTransfer',
  CHECKBOX_SAVE_AS_STANDING_INSTR: 'checkboxSaveAsStandingInstr',
  CHECKBOX_ADDRESS_NOT_IN_PO_BOX: 'checkboxAddressNotInPOBox',
  CHECKBOX_AGREE_REQUEST_TAXPAYER_ID: 'checkboxAgreeRequestTaxpayerId',
} as const;
