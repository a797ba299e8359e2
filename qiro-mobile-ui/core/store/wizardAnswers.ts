import { createAction, type UnknownAction } from '@reduxjs/toolkit';

/** What the participant has answered in the wizard that is open. */
export interface WizardAnswers {
  /** Where the wizard stands, up to its step: it names the one grant or election that the answers are for. */
  wizard: string;
  answers: Readonly<Record<string, unknown>>;
}

const NONE: WizardAnswers = { wizard: '', answers: {} };

export const answerWizard = createAction<WizardAnswers>('ANSWER_WIZARD');
/** Takes the address of the wizard: another one may have been opened meanwhile. */
export const forgetWizard = createAction<string>('FORGET_WIZARD');

/** Keeps the answers of one wizard. They are gone once another one is answered. */
export function wizardAnswers(state: WizardAnswers = NONE, action: UnknownAction): WizardAnswers {
  if (forgetWizard.match(action)) return action.payload === state.wizard ? NONE : state;
  if (!answerWizard.match(action)) return state;
  const { wizard, answers } = action.payload;
  return { wizard, answers: wizard === state.wizard ? { ...state.answers, ...answers } : answers };
}
