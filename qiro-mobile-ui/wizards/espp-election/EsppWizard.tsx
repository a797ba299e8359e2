import type { Submission } from '@zek/responsive-common-ui/resources';
import type { ComponentType } from 'react';
import { Navigate, useNavigate, useParams } from 'react-router';
import { ErrorSplashScreen } from '#core/general/ErrorSplashScreen.tsx';
import { ElectionSkeleton } from '../frame/ElectionSkeleton.tsx';
import { ElectionVisit } from '../frame/ElectionVisit.tsx';
import { useAnswers } from '../frame/useAnswers.ts';
import { useWizardStep } from '../frame/useWizardStep.ts';
import { ContributionStep } from './contribution/ContributionStep.tsx';
import { DistributionElectionStep } from './distribution/DistributionElectionStep.tsx';
import { formOf } from './distribution/distributionMethods.ts';
import { EsppProvider } from './EsppContext.ts';
import {
  type EsppAnswers,
  electionOf,
  isContributionOpen,
  isDistributed,
  isDistributionOpen,
  isFormOpen,
} from './election.ts';
import { type EsppSubmission, forgetEsppRecords, submitElection, useEsppData } from './esppResources.ts';
import { ModelSummaryStep } from './modelling/ModelSummaryStep.tsx';
import { ModelView } from './modelling/ModelView.tsx';
import { StartStep } from './StartStep.tsx';
import { ESPP_PATH, type EsppStep, type Journey, neighbourOf } from './steps.ts';
import { toSubmission } from './submission.ts';
import { SuccessStep } from './summary/SuccessStep.tsx';
import { SummaryStep } from './summary/SummaryStep.tsx';
import { useEsppRecords } from './useEsppRecords.ts';

const SCREENS: Readonly<Record<Exclude<EsppStep, 'form'>, ComponentType>> = {
  [ESPP_PATH.START]: StartStep,
  [ESPP_PATH.CONTRIBUTION_ELECTION]: ContributionStep,
  [ESPP_PATH.CONTRIBUTION_ELECTION_MODEL]: ContributionStep,
  [ESPP_PATH.DISTRIBUTION_ELECTION]: DistributionElectionStep,
  [ESPP_PATH.MODEL]: ModelView,
  [ESPP_PATH.SUMMARY]: SummaryStep,
  [ESPP_PATH.SUMMARY_MODEL]: ModelSummaryStep,
  [ESPP_PATH.SUCCESS]: SuccessStep,
};

const isStep = (name: string): name is Exclude<EsppStep, 'form'> => Object.hasOwn(SCREENS, name);

/** The wizard in which a participant elects how to contribute to the stock purchase plan, and where its shares go. */
export default function EsppWizard() {
  return <ElectionVisit submit={submitElection} forgetRecords={forgetEsppRecords} Steps={EsppSteps} />;
}

function EsppSteps({ submission }: { submission: Submission<EsppSubmission, unknown> }) {
  const { step = '' } = useParams();
  const { wizard, goTo } = useWizardStep();
  const navigate = useNavigate();
  const records = useEsppRecords();
  const { onFile, plan, periodKey } = records;
  const distributionMethods = useEsppData('DISTRIBUTION_METHODS');
  const [answers, answer] = useAnswers<EsppAnswers>(wizard);

  if (!isStep(step)) return null;
  // A reload may open the wizard at any step. Only the last one needs nothing but the outcome.
  if (step !== ESPP_PATH.SUCCESS) {
    if (records.hasFailed) return <ErrorSplashScreen handleOnRefresh={records.reload} />;
    if (records.isLoading) return <ElectionSkeleton />;
  }
  const Screen = SCREENS[step];

  const election = electionOf(answers, onFile, plan, distributionMethods);
  const journey: Journey = {
    isModelled: plan.modelingEnabled,
    isDistributed: isDistributed(election, onFile),
    form: formOf(election.distributionMethod),
  };

  // The phone's way forward leads past steps that are not complete.
  const showsContribution =
    step === ESPP_PATH.MODEL || step === ESPP_PATH.SUMMARY || step === ESPP_PATH.SUMMARY_MODEL;
  if (showsContribution && isContributionOpen(answers, election, onFile, plan))
    return <Navigate to={`${wizard}/${neighbourOf(ESPP_PATH.START, 'next', journey)}`} replace />;
  if (step === ESPP_PATH.SUMMARY && journey.isDistributed) {
    if (isDistributionOpen(answers, election))
      return <Navigate to={`${wizard}/${ESPP_PATH.DISTRIBUTION_ELECTION}`} replace />;
    if (journey.form && isFormOpen(answers, journey.form))
      return <Navigate to={`/form/${journey.form}`} replace />;
  }

  const lead = (direction: 'next' | 'previous') => {
    const neighbour = neighbourOf(step, direction, journey);
    if (!neighbour) return;
    if (neighbour === 'form') {
      answer({ settlementDate: periodKey?.purchaseDate ?? null });
      navigate(`/form/${journey.form}`);
      return;
    }
    if (neighbour === ESPP_PATH.SUCCESS) {
      if (!periodKey) return;
      submission.submit(toSubmission(election, periodKey, onFile, records.nameOnCertificate));
    }
    goTo(neighbour);
  };

  return (
    <EsppProvider
      value={{
        ...records,
        step,
        election,
        answer,
        distributionMethods,
        goOn: () => lead('next'),
        goBack: () => lead('previous'),
        goToModel: () => goTo(ESPP_PATH.MODEL),
        submission,
      }}
    >
      <Screen />
    </EsppProvider>
  );
}
