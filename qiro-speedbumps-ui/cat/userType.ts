import { readStorage } from '@zek/responsive-common-ui/host';

const RETAIL_PLUS = new Set(['RP', 'RPO', 'RPE', 'MRP', 'MRPO', 'MRPE']);

/** The participant's user type, as the phone app left it in storage when the page loaded. */
export const USER_TYPE = readStorage('userType') ?? undefined;

export function isRetailPlus(userType: string | undefined): boolean {
  return userType !== undefined && RETAIL_PLUS.has(userType);
}
