import { readNumber } from '@zek/responsive-common-ui/resources';
import { differenceInMonths, startOfDay } from 'date-fns';
import { sumOfShares } from '#core/offer/lots.ts';
import type { TextKey } from './attestationTexts.ts';
import type { Worksheet } from './worksheet.ts';

/** Where the shares are that pay for an exercise. */
export const ATTEST_ACCOUNT_TYPES = {
  KOL_FINANCIAL_SERVICE: '1',
  FORM_PURCHASE_DATE: 'C',
  OTHER_ACCOUNT: '0',
} as const;

export type AttestAccount = keyof typeof ATTEST_ACCOUNT_TYPES;

/** The rows that hold shares which are to pay for an exercise. */
const ATTESTED_ROWS = ['217', '221'];

/** How many shares the participant has to attest. */
export const sharesToAttest = ({ trades }: Pick<Worksheet, 'trades'>): number =>
  sumOfShares(
    trades
      .flatMap(({ rows }) => rows)
      .filter(({ labelCode }) => ATTESTED_ROWS.includes(labelCode))
      .map(({ total }) => readNumber(total) ?? 0),
  );

/** Why shares that were bought on a day cannot pay yet, or can no more; null where they can. */
export function purchaseDateFault(purchased: Date, today = new Date()): TextKey | null {
  if (purchased.getFullYear() < 1900) return 'swap.purchasedate.too.old';
  return differenceInMonths(startOfDay(today), startOfDay(purchased)) < 6
    ? 'swap.purchasedate.month.differnce'
    : null;
}

/** The word of the participant that shares are theirs, as it goes with the order. */
export interface AttestInfo {
  attestedTotalShares: number;
  attestedBy: string;
  attestAccountType: string | null;
  certificatePurchaseDate: number | null;
  /** The institution that holds the shares, where it is another one. */
  otherAccount?: string;
}
