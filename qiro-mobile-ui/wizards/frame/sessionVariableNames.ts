/** The names under which the store keeps what a participant has chosen in a wizard. */
export const ESPP_SESSION_VARIABLE = {
  CARRY_FORWARD: 'carryForward',
  CONTRIBUTION_TYPE: 'contributionType',
  DISTRIBUTION_TYPE: 'distributionType',
  DISTRIBUTION_CARRY_FORWARD: 'distributionCarryForward',
  DISTRIBUTION_METHOD: 'distributionMethod',
  DISTRIBUTION_LOCATION: 'distributionLocation',
  DISCONTINUE_TYPE: 'discontinueType',
  PAYCHECK_TYPE: 'paycheckType',
  SEND_CONFIRMATION: 'sendConfirmation',
  SEND_AS_HTML: 'sendAsHTML',
  AMOUNT_PER_PAYCHECK: 'amountPerPaycheck',
  PERCENTAGE_PER_PAYCHECK: 'percentagePerPaycheck',
  PERCENT_ANNUAL_BASE: 'percentAnnualBase',
  EMAIL_ADDRESS: 'emailAddress',
  ACCOUNT_NUMBER: 'accountNumber',
  AVAILABLE_ACCOUNTS: 'availableAccounts',
  WIREFORM_DATA: 'wireFormData',
} as const;

/**
 * ACCOUNT_NUMBER, AVAILABLE_ACCOUNTS and CARRY_FORWARD have the same values as in
 * ESPP_SESSION_VARIABLE, so both sets would share these entries if they were kept in one place. A
 * name that ends in _DEFAULT has a value of its own beside its partner, as paymentMethodDefault
 * beside paymentMethod, so writing one leaves the other as it was.
 */
export const TAX_SESSION_VARIABLE = {
  ACCOUNT_NUMBER: 'accountNumber',
  AVAILABLE_ACCOUNTS: 'availableAccounts',
  CARRY_FORWARD: 'carryForward',
  FEDERAL_RATE: 'federalRate',
  CASH_DELIVERY_METHOD: 'cashDeliveryMethod',
  CASH_DELIVERY_METHOD_DEFAULT: 'cashDeliveryMethodDefault',
  SHARE_DELIVERY_METHOD: 'shareDeliveryMethod',
  SHARE_DELIVERY_METHOD_DEFAULT: 'shareDeliveryMethodDefault',
  STATE_RATE: 'stateRate',
  PAYMENT_METHOD: 'paymentMethod',
  PAYMENT_METHOD_DEFAULT: 'paymentMethodDefault',
} as const;
