/** The steps of the wizard, by the last part of their addresses. */
export const TAX_PATH = {
  START: 'start',
  TAX_PAYMENT_METHOD: 'tax-payment-method',
  PROCEEDS_METHOD: 'proceeds-method',
  FORM: 'form',
  VERIFY: 'verify',
  SUCCESS: 'success',
} as const;

export type TaxStep = (typeof TAX_PATH)[keyof typeof TAX_PATH];
