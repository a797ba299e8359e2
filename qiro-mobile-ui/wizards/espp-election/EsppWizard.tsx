import { Navigate, useParams } from 'react-router';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { DISTRIBUTION_METHOD } from '#core/wizards/distribution.ts';
import { ElectionSkeleton } from '../frame/ElectionSkeleton.tsx';
import { type ElectionStepsProps, ElectionVisit } from '../frame/ElectionVisit.tsx';
import { useElectionSteps } from '../frame/useElectionSteps.ts';
import { EsppProvider } from './EsppContext.ts';
import { ESPP_PATH, type EsppAnswers, electionOf, isDistributed } from './election.ts';
import {
  type EsppSubmission,
  forgetEsppRecords,
  submitElection,
  useEsppData,
  useEsppResource,
} from './esppResources.ts';
import { STEPS } from './steps.ts';
import { toSubmission } from './submission.ts';
import { useEsppRecords } from './useEsppRecords.ts';

/** The wizard in which a participant elects how to contribute to the stock purchase plan, and where its shares go. */
export default function EsppWizard() {
  return <ElectionVisit submit={submitElection} forgetRecords={forgetEsppRecords} Steps={EsppSteps} />;
}

function EsppSteps({ answers, answer, submission }: ElectionStepsProps<EsppAnswers, EsppSubmission>) {
  const { step: name = '' } = useParams();
  const records = useEsppRecords(name === ESPP_PATH.START);
  const { onFile, plan, periodKey } = records;
  const distributionMethods = useEsppData('DISTRIBUTION_METHODS');
  const election = electionOf(answers, onFile, plan, distributionMethods);

  // Whoever has not come by the distribution does not know yet whether its way and its account are offered.
  const needsMethods =
    name === ESPP_PATH.SUMMARY ||
    (name === ESPP_PATH.SUMMARY_MODEL && election.distributionMethod === DISTRIBUTION_METHOD.PW_ACCOUNT);
  const offered = useEsppResource(
    needsMethods && isDistributed(election, onFile) ? 'DISTRIBUTION_METHODS' : null,
  );

  function reload() {
    if (records.hasFailed) records.reload();
    if (offered.error !== null) offered.reload();
  }

  const way = useElectionSteps(STEPS, name, { ...records, answers, election, distributionMethods }, () => {
    if (periodKey) submission.submit(toSubmission(election, periodKey, onFile, records.nameOnCertificate));
  });
  if (!way) return null;
  const { Screen, instead, ...steps } = way;
  // A reload may open the wizard at any step. Only the last one needs nothing but the outcome.
  if (name !== ESPP_PATH.SUCCESS) {
    if (records.hasFailed || offered.error !== null) return <ErrorSplashScreen handleOnRefresh={reload} />;
    if (records.isLoading || offered.isLoading) return <ElectionSkeleton />;
    if (instead) return <Navigate {...instead} replace />;
  }

  return (
    <EsppProvider value={{ ...records, ...steps, election, answer, distributionMethods, submission }}>
      <Screen />
    </EsppProvider>
  );
}
