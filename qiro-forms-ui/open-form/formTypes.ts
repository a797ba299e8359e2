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

export const FORM_TYPES = Object.values(FORM_TYPE);

export const isFormType = (text: string | undefined): text is FormType =>
  FORM_TYPES.some((type) => type === text);

export const isWTaxForm = (type: FormType): type is WTaxFormType => type === 'W8' || type === 'W9';

/** The forms in which participants say where money or shares go. Orders and elections need them. */
export const TRANSFER_FORM_TYPES = FORM_TYPES.filter((type) => !isWTaxForm(type));
