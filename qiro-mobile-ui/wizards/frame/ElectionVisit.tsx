import type { UnknownAction } from '@reduxjs/toolkit';
import { type Submission, useSubmission } from '@zek/responsive-common-ui/resources';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { Navigate, useParams } from 'react-router';
import { useAppDispatch, useAppSelector } from '#core/store/mobileStore.ts';
import { forgetWizard } from '#core/store/wizardAnswers.ts';
import { areAnswersLost, beginAnew, loseAnswers, noteAnswers } from './lostAnswers.ts';
import { isAtForm, useForgetful } from './useForgetful.ts';
import { useWizardStep } from './useWizardStep.ts';

/** The steps at which every election begins and ends, as their addresses name them. */
const START = 'start';
const SUCCESS = 'success';

export interface ElectionVisitProps<Election> {
  /** Sends the election to its service. */
  submit: (election: Election) => Promise<unknown>;
  forgetRecords: () => UnknownAction;
  /** The steps of the wizard. */
  Steps: ComponentType<{ submission: Submission<Election, unknown> }>;
}

/**
 * One visit to the wizard of an election. What was loaded, answered and handed in belongs to it. Once the election was
 * accepted it cannot be handed in again by a way back, but it can be changed: the wizard begins anew then.
 */
export function ElectionVisit<Election>(props: ElectionVisitProps<Election>) {
  const { wizard } = useWizardStep();
  const [visit, setVisit] = useState(1);
  return <Visit key={`${wizard} ${visit}`} {...props} startAnew={() => setVisit(visit + 1)} />;
}

function Visit<Election>({
  submit,
  forgetRecords,
  Steps,
  startAnew,
}: ElectionVisitProps<Election> & { startAnew: () => void }) {
  const { step } = useParams();
  const { wizard } = useWizardStep();
  const dispatch = useAppDispatch();
  useForgetful(wizard, forgetRecords);
  const submission = useSubmission(async (election: Election) => {
    await submit(election);
    dispatch(forgetWizard(wizard));
  });

  const isAnswered = useAppSelector(({ wizardAnswers }) => wizardAnswers.wizard !== '');
  useEffect(() => noteAnswers(isAnswered), [isAnswered]);

  const isStart = step === START;
  useEffect(() => {
    if (isStart) beginAnew();
  }, [isStart]);

  const isOver = submission.progress === 'accepted';
  const isHandedIn = isOver || submission.progress === 'underWay';
  useLayoutEffect(
    () => () => {
      // From its transfer form, the election could be handed in once more.
      if (!isHandedIn || !isAtForm()) return;
      dispatch(forgetWizard(wizard));
      loseAnswers();
    },
    [isHandedIn, wizard, dispatch],
  );

  const isOpenedAgain = isOver && isStart;
  useEffect(() => {
    if (!isOpenedAgain) return;
    dispatch(forgetRecords());
    startAnew();
  }, [isOpenedAgain, dispatch, forgetRecords, startAnew]);

  if (isOpenedAgain) return null;
  // What is changed while an election is on its way would seem to be accepted with it.
  if (isHandedIn && step !== SUCCESS) return <Navigate to={`${wizard}/${SUCCESS}`} replace />;
  // Nothing is told as accepted that was not handed in, and nothing is handed in that was not chosen.
  if (submission.progress === 'open' && (step === SUCCESS || (!isStart && areAnswersLost())))
    return <Navigate to={`${wizard}/${START}`} replace />;
  return <Steps submission={submission} />;
}
