/*
 * Lists the steps of the identity check, each with its screen and a test of whether the `Journey`
 * has got past it. The first incomplete step is the one to show, so the order of the list is the
 * order of the flow.
 */
import { asksNothing, type WizardStep } from '@zek/responsive-common-ui/steps';
import type { ComponentType } from 'react';
import { CatEntryScreen } from './CatEntryScreen.tsx';
import { CatReviewScreen } from './CatReviewScreen.tsx';
import type { CatScreenProps } from './CatScreenProps.ts';
import { CatSuccessScreen } from './CatSuccessScreen.tsx';
import { type CatEntry, toIdentifierRequest } from './catEntry.ts';

/** What decides how far an identity check has come. */
export interface Journey {
  entry: CatEntry;
  /** The services have taken the entry. */
  isSaved: boolean;
}

export interface CatStep extends WizardStep<'entry' | 'review' | 'confirmation', Journey> {
  Screen: ComponentType<CatScreenProps>;
}

export const STEPS: readonly CatStep[] = [
  {
    name: 'entry',
    // The function that builds the request also decides here, so this step is complete exactly
    // when there is something to submit.
    isComplete: ({ entry }) => toIdentifierRequest(entry) !== undefined,
    Screen: CatEntryScreen,
  },
  { name: 'review', isComplete: ({ isSaved }) => isSaved, Screen: CatReviewScreen },
  { name: 'confirmation', isComplete: asksNothing, Screen: CatSuccessScreen },
];
