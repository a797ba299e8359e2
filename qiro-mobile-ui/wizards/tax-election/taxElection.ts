/** How the taxes that fall due when an award vests are paid. */
export const TAX_PAYMENT_METHOD = {
  WITHHOLD: 'WITHHOLD',
  CASH: 'CASH',
  SELL_TO_COVER: 'SELL_TO_COVER',
  PAYROLL: 'PAYROLL',
  SELL_ALL: 'SELL_ALL',
} as const;

/**
 * The values are the codes that are compared and sent, and a key may differ from its value:
 * ELECTRONIC_SHARE_TRANSFER stands for 'TRANSFER'.
 */
export const TAX_SHARE_DELIVERY_METHOD = {
  PW_ACCOUNT: 'PW_ACCOUNT',
  ELECTRONIC_SHARE_TRANSFER: 'TRANSFER',
  DIRECT_REGISTRATION_SYSTEM: 'DIRECT_REGISTRATION_SYSTEM',
  SELL_REMAINING: 'SELL_REMAINING',
} as const;

export const TAX_CASH_DELIVERY_METHOD = {
  PW_ACCOUNT: 'PW_ACCOUNT',
  CHECK: 'CHECK',
  INT_WIRE: 'INT_WIRE',
  US_WIRE: 'US_WIRE',
  PAYROLL: 'PAYROLL',
  ACH_TRANSFER: 'ACH_TRANSFER',
} as const;

/** The rows that sum up the chosen methods before they are submitted. */
export const TAX_DETAIL_FIELD = {
  SETTLEMENT_PAYMENT_METHOD: 'settlementPaymentMethod',
  SHARE_DELIVERY_METHOD: 'shareDeliveryMethod',
  CASH_PROCEEDS_METHOD: 'cashProceedsMethod',
} as const;

export const TAX_GRANT_TYPE = {
  GRANT_RESTRICTED: 'GRANT_RESTRICTED',
  GRANT_PERFORMANCE: 'GRANT_PERFORMANCE',
  GRANT_RESTRICTED_CASH: 'GRANT_RESTRICTED_CASH',
  GRANT_PERFORMANCE_CASH: 'GRANT_PERFORMANCE_CASH',
} as const;

/**
 * Built from the values, so it accepts 'TRANSFER' and refuses 'ELECTRONIC_SHARE_TRANSFER'.
 */
export type TaxShareDeliveryMethod =
  (typeof TAX_SHARE_DELIVERY_METHOD)[keyof typeof TAX_SHARE_DELIVERY_METHOD];
/**
 * Built from the keys, which works only while each key equals its value; a cash method with a
 * differing code would need the form used for shares above.
 */
export type TaxCashDeliveryMethod = keyof typeof TAX_CASH_DELIVERY_METHOD;
