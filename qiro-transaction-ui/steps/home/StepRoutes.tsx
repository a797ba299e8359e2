import { onDemand } from '@zek/responsive-common-ui/on-demand';
import type { ComponentType } from 'react';
import { Navigate } from 'react-router';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import type { StepName } from '#core/order/answers.ts';
import { useAppSelector } from '#core/state.ts';
import { selectJourney } from '#core/steps/selectJourney.ts';
import { addressOf, stepInstead } from '#core/steps/steps.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import Preferences from '../preferences/Preferences.tsx';

const Placeholder = FullScreenLoader;
const Details = onDemand(async () => (await import('../details/Details.tsx')).default, { Placeholder });

/** The forms have routes of their own. */
const SCREENS: Readonly<Record<Exclude<StepName, 'form'>, ComponentType>> = {
  preferences: Preferences,
  detailsOne: Details,
  detailsTwo: Details,
  review: onDemand(async () => (await import('../review/Review.tsx')).default, { Placeholder }),
  finish: onDemand(async () => (await import('../finish/Finish.tsx')).default, { Placeholder }),
};

/** The step that the address names, or the one where the participant belongs instead. */
export function StepRoutes() {
  const name = useStepName();
  const journey = useAppSelector(selectJourney);
  const instead = stepInstead(name, journey);
  if (instead) return <Navigate to={addressOf(instead, journey.order)} replace />;
  if (name === 'form') return null;
  const Screen = SCREENS[name];
  return <Screen />;
}
