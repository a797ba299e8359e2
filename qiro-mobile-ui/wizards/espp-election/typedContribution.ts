import { CONTRIBUTION_CHANGE_METHOD, type ContributionChangeMethod } from './contribution.ts';

interface TypedContribution {
  value: string;
  /** Both bounds are allowed. */
  min: number;
  max: number;
  /** What the participant contributes now, and the direction in which the plan lets them change it. */
  enrollmentAmount: number;
  contributionChangeMethod?: ContributionChangeMethod | null;
  errorMessageRange: string;
  errorMessageIncrease: string;
  errorMessageDecrease: string;
}

interface ContributionCheck extends TypedContribution {
  /** The session variable that holds the typed value. */
  varName: string;
  /** Hears only of a value that the plan does not allow. */
  setErrorMessage: (message: string) => void;
  handleUpdate: (outcome: { varName: string; isValid: boolean }) => void;
}

/** Checks what the participant typed as an amount or percentage, and tells the wizard the outcome. */
export function validateContribution({
  varName,
  setErrorMessage,
  handleUpdate,
  ...contribution
}: ContributionCheck): void {
  const errorMessage = findFault(contribution);
  if (errorMessage !== null) setErrorMessage(errorMessage);
  handleUpdate({ varName, isValid: errorMessage === null });
}

function findFault({
  value,
  min,
  max,
  enrollmentAmount,
  contributionChangeMethod,
  errorMessageRange,
  errorMessageIncrease,
  errorMessageDecrease,
}: TypedContribution): string | null {
  const amount = readDecimal(value);
  if (!(amount >= min && amount <= max)) return errorMessageRange;

  const { INCREASE, DECREASE } = CONTRIBUTION_CHANGE_METHOD;
  if (contributionChangeMethod === INCREASE && amount < enrollmentAmount) return errorMessageIncrease;
  if (contributionChangeMethod === DECREASE && amount > enrollmentAmount) return errorMessageDecrease;
  return null;
}

const readDecimal = (text: string) =>
  /^[+-]?(\d+\.?\d*|\.\d+)$/.test(text.trim()) ? Number(text) : Number.NaN;

/** Puts back the zero that a typed amount such as 12.50 loses when it is read and written again. */
export const padPriceDecimals = (typed: string, normalised: string) =>
  /\..{2}/.test(typed) && /\.\d$/.test(normalised) ? `${normalised}0` : normalised;
