import { ESPP_CONTRIBUTION_TYPE, ESPP_ELECTION_TYPE } from '../contribution/electionTypes.ts';
import { useEspp } from '../EsppContext.ts';
import { useEsppResource } from '../esppResources.ts';

/**
 * What the chosen contribution comes to, asked anew whenever a step that shows it opens. Who stops contributes
 * nothing that could be shown.
 */
export function useModeling() {
  const { election, onFile, periodKey } = useEspp();
  const { contributionType, paycheckType, percentAnnualBase } = election;
  const isStopped = contributionType === ESPP_CONTRIBUTION_TYPE.DISCONTINUE;
  const period = isStopped ? null : (onFile.offeringPeriodKeyId ?? periodKey);
  return useEsppResource(
    'MODELING',
    period && {
      ...period,
      electionType: paycheckType,
      enrollmentAmount: paycheckType === ESPP_ELECTION_TYPE.PERCENT_ANNUAL_BASE ? percentAnnualBase : null,
    },
  );
}
