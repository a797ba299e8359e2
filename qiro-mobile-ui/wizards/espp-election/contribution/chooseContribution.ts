import type { Election, EsppAnswers } from '../election.ts';
import type { ElectionDetails } from '../esppRecords.ts';
import { isRefundDiscontinue } from './electionTypes.ts';

export type ContributionChoice = Partial<
  Pick<Election, 'contributionType' | 'paycheckType' | 'discontinueType'>
>;

/**
 * What a choice answers besides itself: who is paid back keeps no election for future periods, and any other choice
 * brings back what is on file.
 */
export function chooseContribution(
  choice: ContributionChoice,
  election: Election,
  onFile: ElectionDetails,
): Partial<EsppAnswers> {
  if (isRefundDiscontinue(choice.discontinueType ?? null, election.contributionType)) {
    return { ...choice, carryForward: false };
  }
  const isCarriedForward = onFile.enrollCarryForward || onFile.distributionCarryForward;
  return isCarriedForward ? { ...choice, carryForward: true } : choice;
}
