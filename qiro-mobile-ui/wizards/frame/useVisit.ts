import type { UnknownAction } from '@reduxjs/toolkit';
import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';
import { useLayoutEffect, useState } from 'react';
import { type AppThunk, useAppDispatch, useAppSelector } from '#core/state.ts';
import { answerWizard, forgetVisit } from '#core/wizards/wizardAnswers.ts';

/**
 * Names the visit in session storage from its first answer until it was handed in, or is asked for anew. The answers
 * are in the page's memory only: whoever comes back to the mark without them has lost them on the way, be it by a
 * reload, on another page, or since the app was taken down meanwhile.
 */
const markOf = (wizard: string) => `wizard.answered${wizard}`;

export const markAnswers = (wizard: string, visit: number): void =>
  writeStorage(markOf(wizard), String(visit), 'session');

export const unmarkAnswers = (wizard: string): void => writeStorage(markOf(wizard), null, 'session');

const isBelow = (address: string) => window.location.hash.startsWith(`#${address}/`);

/** Whether the page shows a transfer form with an address of its own. */
export const isAtForm = (): boolean => isBelow('/form');

/** Whether the page shows the wizard at this address. A transfer form belongs to the wizard that has led to it. */
export const isWithin = (wizard: string): boolean => isAtForm() || (wizard !== '' && isBelow(wizard));

/** The visits of this page, by number. */
let visits = 0;

export interface Visit<Answers> {
  /** Tells it from others to the same wizard. */
  visit: number;
  answers: Partial<Answers>;
  answer: (answers: Partial<Answers>) => void;
  /** An earlier visit had answers that are neither here nor handed in. */
  isLost: boolean;
}

const NONE = {};

/**
 * One visit to the wizard at this address, with what the participant has answered in it. The answers outlast the way
 * to a transfer form and back, and are gone once the participant goes elsewhere.
 */
export function useVisit<Answers extends object>(wizard: string): Visit<Answers> {
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ wizardAnswers }) => wizardAnswers);
  const [begun] = useState(() => ++visits);
  const isAnswered = current.wizard === wizard && wizard !== '';
  const visit = isAnswered ? current.visit : begun;
  return {
    visit,
    answers: (isAnswered ? current.answers : NONE) as Partial<Answers>,
    answer(answers) {
      markAnswers(wizard, visit);
      dispatch(answerWizard({ visit, wizard, answers: answers as Readonly<Record<string, unknown>> }));
    },
    isLost: !isAnswered && readStorage(markOf(wizard), 'session') !== null,
  };
}

/** Forgets a visit, and with `forgetRecords` what was fetched in it, once the participant goes elsewhere. */
export function useLeaving(wizard: string, visit: number, forgetRecords: () => UnknownAction): void {
  const dispatch = useAppDispatch();
  // Before the next wizard asks for records of its own.
  useLayoutEffect(
    () => () => {
      if (isWithin(wizard)) return;
      dispatch(forgetVisit(visit));
      dispatch(forgetRecords());
    },
    [wizard, visit, forgetRecords, dispatch],
  );
}

/** The answers of a visit have been accepted. Another visit to the same wizard may have answers of its own by now. */
export const completeVisit =
  (wizard: string, visit: number): AppThunk =>
  (dispatch) => {
    if (readStorage(markOf(wizard), 'session') === String(visit)) unmarkAnswers(wizard);
    dispatch(forgetVisit(visit));
  };
