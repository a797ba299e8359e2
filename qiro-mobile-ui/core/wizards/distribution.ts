/** Whether purchased shares are kept or sold. */
export const DISTRIBUTION_TYPE = { RETAIN_SHARES: 'RETAINSHARES', SELL_SHARES: 'SELLSHARES' } as const;

/** How purchased shares, or the cash from their sale, reach the participant. */
export const DISTRIBUTION_METHOD = {
  PW_ACCOUNT: 'PW_ACCOUNT',
  ELECTRONIC_SHARE_TRANSFER: 'TRANSFER',
  DIRECT_REGISTRATION: 'DIRECT_REGISTRATION',
  QUICK_SALE: 'QUICK_SALE',
  CHECK: 'CHECK',
  US_WIRE: 'US_WIRE',
  INT_WIRE: 'INT_WIRE',
  ACH: 'ACH',
  PAYROLL: 'PAYROLL',
  CERTIFICATE: 'CERTIFICATE',
} as const;

export type DistributionMethod = (typeof DISTRIBUTION_METHOD)[keyof typeof DISTRIBUTION_METHOD];

const { QUICK_SALE, INT_WIRE, US_WIRE, ELECTRONIC_SHARE_TRANSFER, ACH } = DISTRIBUTION_METHOD;

/** The methods for which an election on file may name a form, by the code that it carries. */
export const DISTRIBUTION_METHOD_BY_CODE: ReadonlyMap<unknown, DistributionMethod> = new Map([
  [1437, QUICK_SALE],
  [1294, INT_WIRE],
  [1368, INT_WIRE],
  [2692, INT_WIRE],
  [1293, US_WIRE],
  [1369, US_WIRE],
  [2693, US_WIRE],
  [1435, ELECTRONIC_SHARE_TRANSFER],
  [1439, ELECTRONIC_SHARE_TRANSFER],
  [2710, ELECTRONIC_SHARE_TRANSFER],
  [2797, ELECTRONIC_SHARE_TRANSFER],
  [3088, ACH],
  [3094, ACH],
]);
