import { createAction, type UnknownAction } from '@reduxjs/toolkit';

/** What the participant has answered in the wizard that is open. */
export interface WizardAnswers {
  /** Which visit to a wizard the answers belong to: the same election may be opened more than once. */
  visit: number;
  /** Where the wizard stands, up to its step: it names the one grant or election that the answers are for. */
  wizard: string;
  answers: Readonly<Record<string, unknown>>;
}

const NONE: WizardAnswers = { visit: 0, wizard: '', answers: {} };

export const answerWizard = createAction<WizardAnswers>('ANSWER_WIZARD');
/** Takes the visit that is over: another one may have begun meanwhile. */
export const forgetVisit = createAction<number>('FORGET_VISIT');

/** Keeps the answers of one visit. They are gone once another one is answered. */
export function wizardAnswers(state: WizardAnswers = NONE, action: UnknownAction): WizardAnswers {
  if (forgetVisit.match(action)) return action.payload === state.visit ? NONE : state;
  if (!answerWizard.match(action)) return state;
  const { visit, wizard, answers } = action.payload;
  return { visit, wizard, answers: visit === state.visit ? { ...state.answers, ...answers } : answers };
}
