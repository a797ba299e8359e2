import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { Navigate, useLocation } from 'react-router';
import { useAppSelector } from '#core/app/store.ts';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { type StepName, stepAt, stepInstead } from '#core/steps/steps.ts';
import Preferences from '../preferences/Preferences.tsx';

const Placeholder = FullScreenLoader;

const steps = {
  preferences: Preferences,
  details: onDemand(async () => (await import('../details/Details.tsx')).default, { Placeholder }),
  review: onDemand(async () => (await import('../review/Review.tsx')).default, { Placeholder }),
  finish: onDemand(async () => (await import('../finish/Finish.tsx')).default, { Placeholder }),
} satisfies Record<StepName, unknown>;

/** The step that the address names, or the one where the participant belongs instead. */
export function StepRoutes() {
  const name = stepAt(useLocation().pathname);
  const instead = stepInstead(
    name,
    useAppSelector(({ order }) => order),
    useOrder().productIdentifier,
  );
  if (instead) return <Navigate to={instead} replace />;
  const Step = steps[name];
  return <Step />;
}
