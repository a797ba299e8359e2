import { formatNumber } from '@zek/responsive-common-ui/format-number';
import type { ElectionDetails, PlanConfigs } from '../esppRecords.ts';
import {
  CONTRIBUTION_CHANGE_METHOD,
  INPUT_BY_ELECTION_TYPE,
  isTyped,
  type TypedElectionType,
} from './electionTypes.ts';

/** What the plan says of a value that it does not allow, by the key of its text; null for one that it allows. */
export function validateContribution(
  type: TypedElectionType,
  typed: string,
  plan: PlanConfigs,
  /** What the participant contributes now. */
  { electionType, enrollmentAmount }: Pick<ElectionDetails, 'electionType' | 'enrollmentAmount'>,
) {
  const { min, max, symbol } = INPUT_BY_ELECTION_TYPE[type];
  const amount = readDecimal(typed);
  const isInRange = amount >= plan[min] && amount <= (plan[max] ?? Number.POSITIVE_INFINITY);
  if (!isInRange) return 'notification.minmaxmessage';

  const { INCREASE, DECREASE } = CONTRIBUTION_CHANGE_METHOD;
  const { contributionChangeMethod } = plan;
  // Nobody can say whether 10 % are more than $100, or than the maximum.
  const isComparable =
    electionType === null ||
    (isTyped(electionType) && INPUT_BY_ELECTION_TYPE[electionType].symbol === symbol);
  if (enrollmentAmount === undefined || !isComparable) return null;
  if (contributionChangeMethod === INCREASE && amount < enrollmentAmount) {
    return 'notification.contributionincreaseonly';
  }
  if (contributionChangeMethod === DECREASE && amount > enrollmentAmount) {
    return 'notification.contributiondecreaseonly';
  }
  return null;
}

const readDecimal = (text: string) =>
  /^[+-]?(\d+\.?\d*|\.\d+)$/.test(text.trim()) ? Number(text) : Number.NaN;

/** How a typed value is kept and sent. */
export const NORMALISE = {
  /** Whole percents. */
  PERCENT: (typed) => (typed === '' ? '' : String(Math.trunc(Number(typed)))),
  AMOUNT(typed) {
    if (typed === '') return '';
    const cents = formatNumber(Number(typed), 2).replaceAll(',', '');
    return padPriceDecimals(typed, String(Number(cents)));
  },
  PERCENT_ANNUAL_BASE: (typed) => typed,
} satisfies Record<TypedElectionType, (typed: string) => string>;

/** Puts back the zero that a typed amount such as 12.50 loses when it is read and written again. */
const padPriceDecimals = (typed: string, normalised: string) =>
  /\..{2}/.test(typed) && /\.\d$/.test(normalised) ? `${normalised}0` : normalised;
