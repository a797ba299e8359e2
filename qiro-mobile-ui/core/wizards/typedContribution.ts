import { CONTRIBUTION_CHANGE_METHOD, type ContributionChangeMethod } from './contribution.ts';

interface ContributionLimits {
  /** Both bounds are allowed. */
  min: number;
  max: number;
  /** What the participant contributes now, and the direction in which the plan lets them change it. */
  enrollmentAmount: number;
  contributionChangeMethod?: ContributionChangeMethod | null;
}

/** What is wrong with a contribution: outside the range, or a change in the wrong direction. */
export type ContributionFault = 'RANGE' | 'INCREASE' | 'DECREASE';

/** Checks what the participant typed as an amount or percentage; null when the plan allows it. */
export function validateContribution(
  value: string,
  { min, max, enrollmentAmount, contributionChangeMethod }: ContributionLimits,
): ContributionFault | null {
  const amount = readDecimal(value);
  if (!(amount >= min && amount <= max)) return 'RANGE';

  const { INCREASE, DECREASE } = CONTRIBUTION_CHANGE_METHOD;
  if (contributionChangeMethod === INCREASE && amount < enrollmentAmount) return INCREASE;
  if (contributionChangeMethod === DECREASE && amount > enrollmentAmount) return DECREASE;
  return null;
}

const readDecimal = (text: string) =>
  /^[+-]?(\d+\.?\d*|\.\d+)$/.test(text.trim()) ? Number(text) : Number.NaN;

/** Puts back the zero that a typed amount such as 12.50 loses when it is read and written again. */
export const padPriceDecimals = (typed: string, normalised: string) =>
  /\..{2}/.test(typed) && /\.\d$/.test(normalised) ? `${normalised}0` : normalised;
