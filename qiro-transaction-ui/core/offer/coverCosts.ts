import { readCode, readListIfAny, readRows } from '@zek/responsive-common-ui/resources';

/** Ways to cover the costs of an exercise on which more than a label depends. */
export const COVER_COST = {
  CASH: '0',
  STOCK_SWAP: '1',
  WITHHOLD_FROM_PROCEEDS: '3462',
  NET_SETTLED_EXERCISE: 'NSEC',
  NET_SETTLED_EXERCISE_SHARES: 'NSES',
} as const;

export interface CoverCost {
  /** In the spelling of the service, which expects the same in requests. */
  code: string;
  isOffered: boolean;
  subOptions: readonly string[];
  /** A blackout bars methods that carry attributes. */
  hasAttributes: boolean;
}

/** A way without a code has no name, either, and would seem to be chosen while none is. */
export const readCoverCosts = (list: unknown): CoverCost[] =>
  readListIfAny(list)
    .map((method) => ({
      code: readCode(method.exerciseMethodCode),
      isOffered: method.coverCostEnabled !== false,
      subOptions: readRows(method.subOptionDto)
        .map((option) => readCode(option.optionCode))
        .filter(Boolean),
      hasAttributes: Array.isArray(method.coverCostAttributes) && method.coverCostAttributes.length > 0,
    }))
    .filter(({ code }) => code);
