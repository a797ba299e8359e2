import type { UnknownAction } from '@reduxjs/toolkit';
import { type Submission, useSubmission } from '@zek/responsive-common-ui/resources';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { Navigate, useNavigationType, useParams } from 'react-router';
import { useAppDispatch } from '#core/state.ts';
import { forgetVisit } from '#core/wizards/wizardAnswers.ts';
import { ELECTION_ENDS } from './useElectionSteps.ts';
import {
  completeVisit,
  isAtForm,
  markAnswers,
  unmarkAnswers,
  useLeaving,
  useVisit,
  type Visit as VisitAnswers,
} from './useVisit.ts';
import { useWizardAddress } from './useWizardAddress.ts';

const { START, SUCCESS } = ELECTION_ENDS;

export interface ElectionStepsProps<Answers, Body> extends Pick<VisitAnswers<Answers>, 'answers' | 'answer'> {
  submission: Submission<Body, unknown>;
}

export interface ElectionVisitProps<Answers, Body> {
  /** Sends the election to its service. */
  submit: (election: Body) => Promise<unknown>;
  forgetRecords: () => UnknownAction;
  /** The steps of the wizard. */
  Steps: ComponentType<ElectionStepsProps<Answers, Body>>;
}

/**
 * One visit to the wizard of an election. What was loaded, answered and handed in belongs to it. Once the election was
 * accepted it cannot be handed in again by a way back, but it can be changed: the wizard begins anew then.
 */
export function ElectionVisit<Answers extends object, Body>(props: ElectionVisitProps<Answers, Body>) {
  const wizard = useWizardAddress();
  const [round, setRound] = useState(1);
  return <Visit key={`${wizard} ${round}`} {...props} startAnew={() => setRound(round + 1)} />;
}

function Visit<Answers extends object, Body>({
  submit,
  forgetRecords,
  Steps,
  startAnew,
}: ElectionVisitProps<Answers, Body> & { startAnew: () => void }) {
  const { step } = useParams();
  const wizard = useWizardAddress();
  const dispatch = useAppDispatch();
  const { visit, answers, answer, isLost } = useVisit<Answers>(wizard);
  useLeaving(wizard, visit, forgetRecords);
  const submission = useSubmission(async (election: Body) => {
    await submit(election);
    dispatch(completeVisit(wizard, visit));
  });

  const isStart = step === START;
  // Only the button of the first page begins anew. The phone's way forward skips steps whose answers are lost.
  const isPushed = useNavigationType() === 'PUSH';
  const isBegunAnew = isLost && !isStart && isPushed;
  useEffect(() => {
    if (isBegunAnew) unmarkAnswers(wizard);
  }, [isBegunAnew, wizard]);

  const isAccepted = submission.progress === 'accepted';
  const isHandedIn = isAccepted || submission.progress === 'underWay';
  useLayoutEffect(
    () => () => {
      // The phone's way back may lead to the transfer form, from which the election could be handed in once more. A
      // form whose answers are lost leads to the first page.
      if (!isHandedIn || !isAtForm()) return;
      markAnswers(wizard, visit);
      dispatch(forgetVisit(visit));
    },
    [isHandedIn, wizard, visit, dispatch],
  );

  const isOpenedAgain = isAccepted && isStart;
  useEffect(() => {
    if (!isOpenedAgain) return;
    dispatch(forgetRecords());
    startAnew();
  }, [isOpenedAgain, dispatch, forgetRecords, startAnew]);

  if (isOpenedAgain) return null;
  // What is changed while an election is on its way would seem to be accepted with it.
  if (isHandedIn && step !== SUCCESS) return <Navigate to={`${wizard}/${SUCCESS}`} replace />;
  // Nothing is told as accepted that was not handed in, and what is on file never stands in for what was chosen.
  if (submission.progress === 'open' && !isStart && (step === SUCCESS || (isLost && !isBegunAnew)))
    return <Navigate to={`${wizard}/${START}`} replace />;
  return <Steps answers={answers} answer={answer} submission={submission} />;
}
