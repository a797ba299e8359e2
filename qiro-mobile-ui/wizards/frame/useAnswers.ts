import { useAppDispatch, useAppSelector } from '#core/store/mobileStore.ts';
import { answerWizard } from '#core/store/wizardAnswers.ts';

const NONE = {};

/**
 * What the participant has answered in the wizard at this address, and how further answers are kept. They outlast
 * the way to a transfer form and back, but never show in the wizard of another grant or election.
 */
export function useAnswers<Answers extends object>(
  wizard: string,
): [answers: Partial<Answers>, answer: (answers: Partial<Answers>) => void] {
  const dispatch = useAppDispatch();
  const answers = useAppSelector(({ wizardAnswers }) =>
    wizardAnswers.wizard === wizard ? wizardAnswers.answers : NONE,
  );
  return [
    answers as Partial<Answers>,
    (more) => dispatch(answerWizard({ wizard, answers: more as Readonly<Record<string, unknown>> })),
  ];
}
