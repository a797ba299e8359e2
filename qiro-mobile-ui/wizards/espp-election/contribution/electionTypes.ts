/** How a participant contributes to the stock purchase plan: an amount or a share of their pay. */
export const ESPP_ELECTION_TYPE = {
  AMOUNT: 'AMOUNT',
  ENROLL_AT_MAX: 'ENROLL_AT_MAX',
  PERCENT: 'PERCENT',
  PERCENT_ANNUAL_BASE: 'PERCENT_ANNUAL_BASE',
} as const;

/** Whether a participant contributes at all. The second value is spelled as it is stored. */
export const ESPP_CONTRIBUTION_TYPE = { ELECT: 'elect', DISCONTINUE: 'discountinue' } as const;

/** What becomes of the contributions of a participant who stops. */
export const STOP_CONTRIBUTION_METHOD = {
  STOP_AND_HOLD: 'STOP_AND_HOLD',
  STOP_AND_REFUND: 'STOP_AND_REFUND',
  WITHDRAW_AND_REFUND: 'WITHDRAW_AND_REFUND',
} as const;

/** The direction in which a plan lets a contribution change. */
export const CONTRIBUTION_CHANGE_METHOD = {
  INCREASE: 'INCREASE',
  INCREASE_AND_DECREASE: 'INCREASE_AND_DECREASE',
  DECREASE: 'DECREASE',
} as const;

/** The plans that offer to keep an election for future periods. */
export const CARRY_FORWARD_ENROLLMENT = {
  CARRY_FORWARD: 'CARRY_FORWARD',
  ENROLL_CARRY_FORWARD_WITH_NOTIFICATION: 'ENROLL_CARRY_FORWARD_WITH_NOTIFICATION',
} as const;

export type EsppElectionType = keyof typeof ESPP_ELECTION_TYPE;
export type EsppContributionType = (typeof ESPP_CONTRIBUTION_TYPE)[keyof typeof ESPP_CONTRIBUTION_TYPE];
export type StopContributionMethod = keyof typeof STOP_CONTRIBUTION_METHOD;

/** What is typed for an election of each type, between which bounds of the plan, and what stands behind it. */
export const INPUT_BY_ELECTION_TYPE = {
  PERCENT: {
    input: 'percentagePerPaycheck',
    min: 'minPercentPerPayCheck',
    max: 'maxPercentPerPayCheck',
    symbol: '%',
  },
  AMOUNT: {
    input: 'amountPerPaycheck',
    min: 'minAmountPerPayCheck',
    max: 'maxAmountPerPayCheck',
    symbol: ' USD',
  },
  PERCENT_ANNUAL_BASE: {
    input: 'percentAnnualBase',
    min: 'minPercentPerAnnualBase',
    max: 'maxPercentPerAnnualBase',
    symbol: '%',
  },
} as const satisfies Partial<Record<EsppElectionType, object>>;

export type TypedElectionType = keyof typeof INPUT_BY_ELECTION_TYPE;
export type ContributionInput = (typeof INPUT_BY_ELECTION_TYPE)[TypedElectionType]['input'];

/** Whether an election of this type comes with a typed value. */
export const isTyped = (type: EsppElectionType | null): type is TypedElectionType =>
  type !== null && type in INPUT_BY_ELECTION_TYPE;

/** Whether the participant stops contributing and gets back what was paid in. */
export const isRefundDiscontinue = (
  stopMethod: StopContributionMethod | null,
  contributionType: EsppContributionType | null,
) =>
  contributionType === ESPP_CONTRIBUTION_TYPE.DISCONTINUE &&
  (stopMethod === STOP_CONTRIBUTION_METHOD.STOP_AND_REFUND ||
    stopMethod === STOP_CONTRIBUTION_METHOD.WITHDRAW_AND_REFUND);
