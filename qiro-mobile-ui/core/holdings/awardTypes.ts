import type { AwardResourceKey } from '../requests/resources.ts';

interface AwardType {
  /** Also the award's place in the store. */
  type: string;
  /** The segment that names the award in the addresses of the services. */
  product: string;
  /** The part that names the award in text keys, as in "holdings.awards.esop.details.id". */
  textPart: string;
}

/** The six types of award by the key of their list, with the names that each goes by elsewhere. */
export const awardTypes = {
  AWARDS_RSA: { type: 'rsa', product: 'restricted', textPart: 'rsa' },
  AWARDS_OPTIONS: { type: 'options', product: 'options', textPart: 'esop' },
  AWARDS_SAR: { type: 'sar', product: 'SAR', textPart: 'sar' },
  AWARDS_RC: { type: 'rc', product: 'restricted-cash', textPart: 'rc' },
  AWARDS_PSA: { type: 'psa', product: 'performance', textPart: 'psa' },
  AWARDS_PC: { type: 'pc', product: 'performance-cash', textPart: 'pc' },
} as const satisfies Record<AwardResourceKey, AwardType>;

const { AWARDS_RSA, AWARDS_OPTIONS, AWARDS_SAR, AWARDS_RC, AWARDS_PSA, AWARDS_PC } = awardTypes;

export const HOLDING_AWARD_TYPE = {
  RSA: AWARDS_RSA.type,
  OPTIONS: AWARDS_OPTIONS.type,
  SAR: AWARDS_SAR.type,
  RC: AWARDS_RC.type,
  PSA: AWARDS_PSA.type,
  PC: AWARDS_PC.type,
} as const;

export type HoldingAwardType = (typeof HOLDING_AWARD_TYPE)[keyof typeof HOLDING_AWARD_TYPE];

export const GRANT_PRODUCT = {
  OPTIONS: AWARDS_OPTIONS.product,
  PC: AWARDS_PC.product,
  PSA: AWARDS_PSA.product,
  RC: AWARDS_RC.product,
  RSA: AWARDS_RSA.product,
  SAR: AWARDS_SAR.product,
} as const;

/** The awards whose final quantity depends on the company's performance. */
export const PERFORMANCE_LISTING = { AWARDS_PSA: 'AWARDS_PSA', AWARDS_PC: 'AWARDS_PC' } as const;
