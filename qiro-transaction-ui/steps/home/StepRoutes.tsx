import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import type { ComponentType } from 'react';
import { Navigate } from 'react-router';
import { whileLoading } from '#core/controls/whileLoading.tsx';
import type { StepName } from '#core/order/answers.ts';
import { offeredInstructionsForm } from '#core/placing/instructions.ts';
import { useAppSelector } from '#core/state.ts';
import { selectJourney } from '#core/steps/selectJourney.ts';
import { addressOf, stepInstead } from '#core/steps/steps.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import Preferences from '../preferences/Preferences.tsx';

const Details = onDemand(async () => (await import('./laterSteps.ts')).Details, whileLoading);
const Finish = onDemand(async () => (await import('./laterSteps.ts')).Finish, whileLoading);
const Review = onDemand(async () => {
  const steps = await import('./laterSteps.ts');
  // A placed order must not seem to have failed where the connection is lost right after it.
  await Finish.preload();
  return steps.Review;
}, whileLoading);

const laterSteps = [Details, Review, Finish];
/** Few orders need a form: its code comes once one does. */
const laterStepsWithForm = [...laterSteps, { preload: () => import('../form/FormRoutes.tsx') }];

/** The forms have routes of their own. */
const SCREENS: Readonly<Record<Exclude<StepName, 'form'>, ComponentType>> = {
  preferences: Preferences,
  detailsOne: Details,
  detailsTwo: Details,
  review: Review,
  finish: Finish,
};

/** The step that the address names, or the one where the participant belongs instead. */
export function StepRoutes() {
  const name = useStepName();
  const journey = useAppSelector(selectJourney);
  useLoadAhead(offeredInstructionsForm(journey.order) ? laterStepsWithForm : laterSteps);
  const instead = stepInstead(name, journey);
  if (instead) return <Navigate to={addressOf(instead, journey.order)} replace />;
  if (name === 'form') return null;
  const Screen = SCREENS[name];
  return <Screen />;
}
