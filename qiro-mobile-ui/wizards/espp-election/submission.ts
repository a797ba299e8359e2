/*
 * Turns the election into what is handed in for an offering period. toSubmission decides once
 * whether a distribution goes along, and lets contributionOf and distributionOf build the two
 * halves of the body. Fields that do not apply to the contribution are sent as null, zero or an
 * empty text, while those of the distribution are left out.
 */
import { toFormFields } from '@zek/qiro-forms-ui/submission';
import { DISTRIBUTION_METHOD, DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import { ESPP_CONTRIBUTION_TYPE, INPUT_BY_ELECTION_TYPE, isTyped } from './contribution/electionTypes.ts';
import { formOf } from './distribution/distributionMethods.ts';
import { type Election, isDistributed, isDistributionComplete } from './election.ts';
import type { ElectionDetails, OfferingPeriodKey } from './esppRecords.ts';
import type { EsppSubmission } from './esppResources.ts';

/** What is handed in for an offering period, letter by letter. */
export function toSubmission(
  election: Election,
  period: OfferingPeriodKey,
  onFile: ElectionDetails,
  nameOnCertificate: string,
): EsppSubmission {
  // Where nobody is asked for what a distribution on file lacks, such as its account, it stays as it is.
  const hasDistribution =
    isDistributed(election, onFile) &&
    (election.distributionType === null || isDistributionComplete(election));
  // The kind and the body hang on the same flag, so they have to change together.
  return {
    period,
    kind: hasDistribution ? 'contribution-distribution' : 'contribution',
    body: {
      ...contributionOf(election),
      ...(hasDistribution && distributionOf(election, period, nameOnCertificate)),
    },
  };
}

function contributionOf(election: Election) {
  const { contributionType, paycheckType, discontinueType } = election;
  const isElected = contributionType === ESPP_CONTRIBUTION_TYPE.ELECT;
  const isStopped = contributionType === ESPP_CONTRIBUTION_TYPE.DISCONTINUE;
  // Gives false for those who stop and for those whose type of election has no typed value. Like
  // an empty value, that becomes an enrollmentAmount of 0 below.
  const typed = isElected && isTyped(paycheckType) && election[INPUT_BY_ELECTION_TYPE[paycheckType].input];
  return {
    electionType: isElected ? paycheckType : null,
    enrollmentAmount: typed || 0,
    stopContributionMethod: isStopped ? discontinueType : null,
    enrollCarryForward: election.carryForward,
    confirmationEmail: (election.sendConfirmation && election.emailAddress) || '',
    confirmationEmailAsHtml: election.sendAsHTML,
  };
}

function distributionOf(election: Election, { purchaseDate }: OfferingPeriodKey, nameOnCertificate: string) {
  const { distributionType, distributionMethod, accountNumber, wireFormData } = election;
  // For a sale the method becomes QUICK_SALE, and the chosen one moves to cashDistributionMethod.
  // Otherwise the chosen one stays in distributionMethod and there is no cash method. A condition
  // that fails spreads to nothing, so its field is absent. The account number is spread after the
  // fields of the form and would win over one of the same name.
  const isSold = distributionType === DISTRIBUTION_TYPE.SELL_SHARES;
  return {
    distributionMethod: isSold ? DISTRIBUTION_METHOD.QUICK_SALE : distributionMethod,
    ...(formOf(distributionMethod) && wireFormData && toFormFields(wireFormData, purchaseDate)),
    ...(distributionMethod === DISTRIBUTION_METHOD.PW_ACCOUNT && { accountNumber }),
    ...(distributionMethod === DISTRIBUTION_METHOD.DIRECT_REGISTRATION && { nameOnCertificate }),
    ...(isSold && distributionMethod && { cashDistributionMethod: distributionMethod }),
  };
}
