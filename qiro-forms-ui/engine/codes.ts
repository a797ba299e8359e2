/** The forms. Hosts build one route per form, in this order. */
export const FORM_TYPE = {
  ACH: 'ach',
  DOMESTIC: 'domestic',
  INTERNATIONAL: 'international',
  ELECTRONIC_SHARE: 'electronicShare',
  W9: 'W9',
  W8: 'W8',
} as const;

export type FormType = (typeof FORM_TYPE)[keyof typeof FORM_TYPE];
export type WTaxFormType = 'W8' | 'W9';
export type TransferFormType = Exclude<FormType, WTaxFormType>;

export const isFormType = (text: string | undefined): text is FormType =>
  Object.values(FORM_TYPE).some((type) => type === text);

export const isWTaxForm = (type: FormType): type is WTaxFormType => type === 'W8' || type === 'W9';

/** The two parts of a snapshot that hosts read. */
export const REDUCER = { SESSION_VARIABLE: 'sessionVariable', FORM: 'form' } as const;

/** What the store remembers of one visit to a form, beside the form's own fields. */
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
