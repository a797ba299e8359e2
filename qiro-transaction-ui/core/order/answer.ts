import type { AppThunk } from '#core/app/store.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { resources } from '#core/requests/resources.ts';
import { t } from '#core/texts/index.ts';
import { type AnswerName, type Answers, PHASES, QUESTIONS } from './answers.ts';
import { answered, isCompleted } from './orderState.ts';

/**
 * Takes an answer of the participant, and says whether it was taken: once its step was left forward, the
 * participant has to confirm that what was chosen after it goes.
 */
export const answer =
  <Name extends AnswerName>(name: Name, value: Answers[Name] | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { phase } = QUESTIONS[name];
    if (isCompleted(getState().order, phase) && !(await dispatch(confirmChange()))) return false;
    dispatch(answered(name, value));
    // Lots carry the prices of the moment: who chooses anew, sees new ones.
    if (PHASES.indexOf(phase) < PHASES.indexOf('detailsTwo')) dispatch(resources.reset('DETAILS_TWO'));
    return true;
  };

const confirmChange = (): AppThunk<Promise<boolean>> => async (dispatch) =>
  (await dispatch(
    showMessage({
      title: t('update.confirm.popup.title'),
      content: t('update.confirm.popup.content'),
      submit: t('update.confirm.popup.submitButtonLabel'),
      cancel: t('update.confirm.popup.cancelButtonLabel'),
    }),
  )) === 'submit';
